import { Pressable, type PressableProps } from 'react-native';

type ChoiceProps = PressableProps & {
  role: 'radio' | 'checkbox';
  isChosen: boolean;
  onPress: () => void;
};

/** Something to be chosen. In a browser the space bar has to work too, which it does by itself for buttons only. */
export function Choice({ isChosen, onPress, ...props }: ChoiceProps) {
  const keys = {
    onKeyDown: (event: { key?: string; preventDefault: () => void }) => {
      if (event.key !== ' ') return;
      event.preventDefault();
      onPress();
    },
  };
  return <Pressable {...props} {...keys} aria-checked={isChosen} onPress={onPress} />;
}

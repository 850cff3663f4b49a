import { Touchable, type TouchableProps } from '@/ui/Touchable';

type ChoiceProps = TouchableProps & {
  role: 'radio' | 'checkbox';
  isChosen: boolean;
};

/** One of several things to choose from. */
export const Choice = ({ isChosen, ...props }: ChoiceProps) => (
  <Touchable activeOpacity={1} {...props} aria-checked={isChosen} />
);

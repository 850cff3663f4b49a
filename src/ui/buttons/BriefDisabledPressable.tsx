import { type GestureResponderEvent, Pressable, type PressableProps } from 'react-native';
import type { PressableProps as PanPressableProps } from 'react-native-gesture-handler';
import { PanPressable } from './PanPressable';

type PressEvent = Partial<Pick<GestureResponderEvent, 'nativeEvent' | 'stopPropagation'>>;

export type BriefDisabledPressableProps = Omit<PressableProps, 'onPress'> & {
  onPress?: (event: PressEvent) => void;
  /** Set inside a view that is swiped, so that a tap still arrives. */
  insidePan?: boolean;
};

/** Hands each press on once and keeps it from the pressable areas around it. */
export function BriefDisabledPressable({ onPress, disabled, insidePan, ...props }: BriefDisabledPressableProps) {
  const press = (event: PressEvent) => {
    onPress?.(event);
    // The events of the gesture system travel no further by themselves.
    event.stopPropagation?.();
  };

  if (insidePan) {
    return (
      <PanPressable
        role="button"
        {...(props as PanPressableProps)}
        disabled={disabled}
        onPress={(event) => press(event as unknown as PressEvent)}
      />
    );
  }
  return <Pressable role="button" {...props} disabled={disabled} onPress={press} />;
}

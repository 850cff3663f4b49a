import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Easing, type StyleProp, View, type ViewStyle } from 'react-native';
import { Entering, type Entry, slideIn } from './Entering';

const easedSlide: Entry = { ...slideIn, easing: Easing.in(Easing.ease) };

type StaggerProps = {
  children?: ReactNode;
  /** Milliseconds between the start of one child and that of the next. */
  stagger?: number;
  /** Milliseconds before the first child starts. */
  initialEnteringDelay?: number;
  duration?: number;
  entering?: Entry;
  /** Once for each child that has arrived. */
  onEnterFinished?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Brings its children in one after the other. Each takes its own width and margins along. */
export const Stagger = ({
  children,
  stagger = 150,
  initialEnteringDelay = 150,
  duration = 150,
  entering = easedSlide,
  onEnterFinished,
  style,
}: StaggerProps) => (
  <View style={style}>
    {Children.map(
      children,
      (child, index) =>
        isValidElement(child) && (
          <Entering
            from={entering}
            delay={initialEnteringDelay + index * stagger}
            duration={duration}
            onFinished={onEnterFinished}
            style={(child as ReactElement<{ style?: StyleProp<ViewStyle> }>).props.style}
          >
            {child}
          </Entering>
        ),
    )}
  </View>
);

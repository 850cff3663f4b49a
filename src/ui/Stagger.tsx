import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Easing, type StyleProp, View, type ViewStyle } from 'react-native';
import { Entering, type Entry, slideIn, slideOut } from './Entering';
import { Leaving } from './Leaving';

const easedIn: Entry = { ...slideIn, easing: Easing.in(Easing.ease) };
const easedOut: Entry = { ...slideOut, easing: Easing.out(Easing.ease) };

type StaggerProps = {
  children?: ReactNode;
  /** Milliseconds between the start of one child and that of the next. */
  stagger?: number;
  /** Milliseconds before the first child starts. */
  initialEnteringDelay?: number;
  duration?: number;
  /** The two callbacks are for -1, which either has to be. */
  enterDirection?: number;
  exitDirection?: number;
  entering?: Entry;
  exiting?: Entry;
  /** Once for each child that has arrived. */
  onEnterFinished?: () => void;
  /** Once for each child that has left. */
  onExitFinished?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Brings its children in one after the other, and out in the same way. Each takes its own width and margins along. */
export const Stagger = ({
  children,
  stagger = 150,
  initialEnteringDelay = 150,
  duration = 150,
  enterDirection = -1,
  exitDirection = -1,
  entering = easedIn,
  exiting = easedOut,
  onEnterFinished,
  onExitFinished,
  style,
}: StaggerProps) => {
  const isTold = enterDirection === -1 || exitDirection === -1;
  const delayOf = (index: number) => initialEnteringDelay + index * stagger;
  return (
    <View style={style}>
      <Leaving duration={delayOf(Children.count(children)) + duration}>
        {Children.map(
          children,
          (child, index) =>
            isValidElement(child) && (
              <Entering
                from={entering}
                to={exiting}
                delay={delayOf(index)}
                duration={duration}
                onFinished={isTold ? onEnterFinished : undefined}
                onLeft={isTold ? onExitFinished : undefined}
                style={(child as ReactElement<{ style?: StyleProp<ViewStyle> }>).props.style}
              >
                {child}
              </Entering>
            ),
        )}
      </Leaving>
    </View>
  );
};

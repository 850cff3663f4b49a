import { type ComponentType, type FunctionComponent, type ReactNode, useEffect, useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/theme';
import { DataFetchingCard } from './DataFetchingCard';
import { partFetches } from './fetchAhead';
import { untilItComes } from './lazyUntilLoaded';
import { nextTurn } from './nextTurn';
import { SheetLayer } from './SheetLayer';

// For the parts that a feature's index offers to other features. Their files load when they are first drawn.

type Load<Props> = () => Promise<ComponentType<Props>>;

type ComingProps = { fetch: () => Promise<void>; onCome: () => void };

function latePart<Props extends object>(
  load: Load<Props>,
  standIn: (coming: ComingProps, props: Props) => ReactNode,
): FunctionComponent<Props> {
  let Part: ComponentType<Props> | undefined;
  const fetch = async () => {
    Part ??= await load();
  };
  partFetches.push(fetch);

  // biome-ignore lint/correctness/noComponentHookFactories: it is made once for each part, when the app loads
  return function LatePart(props: Props) {
    // The compiler would lift the closures of a component that is defined inside a function out of it.
    'use no memo';
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    return Part ? <Part {...props} /> : standIn({ fetch, onCome: redraw }, props);
  };
}

function Coming({ fetch, onCome }: ComingProps) {
  const [hasError, setHasError] = useState(false);
  useEffect(() => {
    if (!hasError) fetch().then(onCome, () => setHasError(true));
  }, [hasError, fetch, onCome]);
  return <DataFetchingCard dataStatus={{ loading: !hasError, hasError }} retryCall={() => setHasError(false)} />;
}

function ComingUnseen({ fetch, onCome }: ComingProps) {
  useEffect(() => void untilItComes(() => nextTurn().then(fetch)).then(onCome), [fetch, onCome]);
  return null;
}

/** For a part of a page. Its place stays empty until the file has loaded, after as many tries as needed. */
export const lateSection = <Props extends object>(load: Load<Props>) =>
  latePart(load, (coming) => <ComingUnseen {...coming} />);

/** For a whole page. While the file loads, the page says so, and after a failure it offers "Retry". */
export const lateTab = <Props extends object>(load: Load<Props>) =>
  latePart(load, (coming) => (
    <View style={styles.tab}>
      <Coming {...coming} />
    </View>
  ));

/**
 * A sheet, which may be mounted while it is closed: it loads when it first opens. `closing` gives the way to close an
 * open one, and nothing for one that is closed.
 */
export const lateSheet = <Props extends object>(load: Load<Props>, closing: (props: Props) => false | (() => void)) =>
  latePart(load, (coming, props) => {
    const close = closing(props);
    return (
      close && (
        <SheetLayer onClose={close} tapCloses>
          <View style={styles.sheet}>
            <Coming {...coming} />
          </View>
        </SheetLayer>
      )
    );
  });

const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: COLORS.whiteColor },
  sheet: {
    height: 240,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: COLORS.whiteColor,
  },
});

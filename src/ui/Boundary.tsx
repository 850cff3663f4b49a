import { Component, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { now } from '@/common/clock';
import { speak } from '@/platform/reader';
import { ink } from '@/theme/ink';

/** A file of the app that didn't come. Its screen has nothing to show, but didn't crash. */
export class MissingFile extends Error {}

const MESSAGE = 'Something went wrong while fetching the data!';

/** A crash that comes this long after "Retry" is a new one. */
const NEW_AFTER = 60_000;

type BoundaryProps = {
  children: ReactNode;
  /**
   * Told how often the content has crashed in a row, before it is drawn again. What it gives takes back what it did,
   * and is called if the content crashes all the same.
   */
  onRetry?: (crashes: number) => (() => void) | undefined;
  /** Shown under "Retry", for a crash that comes back. */
  wayOut?: { title: string; onPress: () => void };
};

/**
 * Where its content crashes while it is drawn, it shows the failure and "Retry" in that place.
 * It takes nothing from the rest of the kit: what it needs must not be what crashed.
 */
export class Boundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };
  private crashes = 0;
  private retriedAt = 0;
  private takeBack?: () => void;

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    speak(MESSAGE);
    if (error instanceof MissingFile) return;
    const isNew = now() - this.retriedAt > NEW_AFTER;
    this.crashes = isNew ? 1 : this.crashes + 1;
    if (!isNew) this.takeBack?.();
    this.takeBack = undefined;
  }

  private retry = () => {
    this.takeBack = this.props.onRetry?.(this.crashes);
    this.retriedAt = now();
    this.setState({ hasFailed: false });
  };

  render() {
    const { children, wayOut } = this.props;
    if (!this.state.hasFailed) return children;
    return (
      <View style={styles.page}>
        <Text role="alert" style={styles.text}>
          {MESSAGE}
        </Text>
        <Pressable role="button" onPress={this.retry} style={styles.button}>
          <Text style={styles.label}>Retry</Text>
        </Pressable>
        {wayOut && (
          <Pressable role="button" onPress={wayOut.onPress} hitSlop={12}>
            <Text style={styles.wayOut}>{wayOut.title}</Text>
          </Pressable>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24, backgroundColor: '#FFFFFF' },
  text: { fontSize: 14, textAlign: 'center', color: '#010918' },
  button: { paddingHorizontal: 24, paddingVertical: 12, borderRadius: 24, backgroundColor: '#010918' },
  label: { fontSize: 14, color: '#FFFFFF' },
  wayOut: { fontSize: 14, color: ink.brand },
});

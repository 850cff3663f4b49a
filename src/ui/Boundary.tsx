import { Component, type ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { now } from '@/common/clock';
import { speak } from '@/platform/reader';
import { ink } from '@/theme/ink';

/** A file of the app that couldn't be loaded. Its screen has nothing to show, but hasn't crashed. */
export class MissingFile extends Error {}

const MESSAGE = 'Something went wrong while fetching the data!';

/** In milliseconds: a crash that comes later than this after "Retry" counts as a new one. */
const NEW_AFTER = 60_000;

type BoundaryProps = {
  children: ReactNode;
  /**
   * Runs on "Retry", with the number of crashes in a row. The function that it returns undoes its changes, and runs if
   * the content crashes again.
   */
  onRetry?: (crashes: number) => (() => void) | undefined;
  /** Stands under "Retry", for a crash that comes back. */
  wayOut?: { title: string; onPress: () => void };
};

/**
 * If the content crashes while it is drawn, a message and "Retry" take its place. This file imports none of the shared
 * components, as one of them may have crashed.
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

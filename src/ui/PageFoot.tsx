import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Holds the buttons at the foot of a page, off the home bar of an iPhone. */
export function PageFoot({ style, ...props }: ViewProps) {
  const { bottom } = useSafeAreaInsets();
  return <View {...props} style={[styles.foot, { paddingBottom: bottom + 24 }, style]} />;
}

const styles = StyleSheet.create({ foot: { padding: 16 } });

import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/theme';
import { PageHeader } from '@/ui/PageHeader';
import { TalkToUsPill } from './TalkToUsPill';

/** The "Talk to us" button on a page of its own, where it never draws back. */
export const Talktous = () => (
  <View style={styles.page}>
    <PageHeader title="Talk to us" />
    <TalkToUsPill />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.whiteColor } });

import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { platformName } from '@/platform/platformName';
import { TOP } from '@/theme/sizes';
import { SheetLayer } from './SheetLayer';

export type ModalComponentProps = {
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  /** A lower sheet. */
  isMaxHeight?: boolean;
  /** With it the back button also calls `closeModalAndDelete`. */
  docsDelete?: boolean;
  closeModalAndDelete?: () => void;
  children?: ReactNode;
};

/** A bottom sheet that only the back button or its own content closes. */
export function ModalComponent({
  modalVisible,
  setModalVisible,
  isMaxHeight = false,
  docsDelete = false,
  closeModalAndDelete,
  children,
}: ModalComponentProps) {
  if (!modalVisible) return null;
  const close = () => {
    setModalVisible(false);
    if (docsDelete) closeModalAndDelete?.();
  };
  return (
    <SheetLayer onClose={close} style={styles.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.scroll}
      >
        <View style={[styles.sheet, isMaxHeight && styles.low]}>{children}</View>
      </ScrollView>
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: TOP + 24 },
  scroll: { height: '100%', justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '80%',
    paddingBottom: platformName() === 'ios' ? 20 : 0,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  low: { maxHeight: '60%' },
});

import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { requestInProgressPicture } from '@/assets/leads/pictures';
import { ink } from '@/theme/ink';
import { cross } from '@/ui/icons/kit';
import { SheetLayer } from '@/ui/SheetLayer';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

export interface NewErrorModalProps {
  modalVisible: boolean;
  /** Closes the sheet: set "closed", never flip. */
  toggleModal: () => void;
}

/** Says that a request is open already. It opens before the form would. */
export const NewErrorModal = ({ modalVisible, toggleModal }: NewErrorModalProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    modalVisible && (
      <SheetLayer onClose={toggleModal}>
        <View
          role="dialog"
          aria-label="Your request is in progress!"
          style={[styles.sheet, { paddingBottom: bottom + 24 }]}
        >
          <Touchable aria-label="Close" hitSlop={10} onPress={toggleModal} style={styles.close}>
            <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
          </Touchable>
          <SvgImage source={{ uri: requestInProgressPicture }} style={styles.picture} />
          <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
            Your request is in progress!
          </TextComponent>
          <TextComponent variant="DMSansRegular14" style={styles.text}>
            We’ve noticed you already have an open request for insurance purchase. An IRDAI certified expert will
            contact you soon to provide further assistance.
          </TextComponent>
        </View>
      </SheetLayer>
    )
  );
};

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '#FFF',
  },
  close: { alignSelf: 'flex-end' },
  cross: { width: 24, height: 24 },
  picture: { width: 160, height: 120 },
  title: { color: ink.text, textAlign: 'center' },
  text: { color: '#6A6D76', textAlign: 'center' },
});

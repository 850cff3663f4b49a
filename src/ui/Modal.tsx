import { isValidElement, type ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ink } from '@/theme/ink';
import { COLORS_NEW, FONTS, SIZES } from '@/theme/theme';
import { arrowRight, cross } from './icons/kit';
import { SvgImage } from './SvgImage';
import { TextComponent } from './TextComponent';
import { Touchable } from './Touchable';

export type ModalButton = {
  text: string;
  onPress: () => void;
  variant?: 'blue' | 'blueBorder' | (string & {});
  style?: StyleProp<ViewStyle>;
  /** Its share of the row; the plain look takes none. */
  flex?: number;
  /** Busy with the last press, and takes no other. */
  loading?: boolean;
  /** After the text. */
  hasArrow?: boolean;
};

export type ModalProps = {
  /** Before the title. */
  icon?: string;
  title?: ReactNode;
  description?: ReactNode;
  buttons?: ModalButton[];
  /** Without it there is no close button. */
  onClose?: () => void;
};

/** The body of a dialog. The caller draws the layer around it. */
export function Modal({ icon, title, description, buttons, onClose }: ModalProps) {
  return (
    <View style={styles.body}>
      <View style={styles.head}>
        {icon && <SvgImage source={{ uri: icon }} style={styles.icon} />}
        <View style={styles.title}>
          {isValidElement(title) ? (
            title
          ) : (
            <Text role="heading" style={styles.titleText}>
              {title}
            </Text>
          )}
        </View>
        {onClose && (
          <Touchable aria-label="Close" hitSlop={6} onPress={onClose} style={styles.close}>
            <SvgImage source={{ uri: cross(ink.text) }} style={styles.cross} />
          </Touchable>
        )}
      </View>
      <View style={styles.description}>
        {isValidElement(description) ? description : <Text style={styles.descriptionText}>{description}</Text>}
      </View>
      {buttons && buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map((button, index) => (
            <DialogButton key={index} {...button} />
          ))}
        </View>
      )}
    </View>
  );
}

function DialogButton({ text, onPress, variant, style, flex, loading, hasArrow }: ModalButton) {
  const isBlue = variant === 'blue';
  const color = isBlue ? COLORS_NEW.white[1] : ink.brand;
  if (!isBlue && variant !== 'blueBorder') {
    return (
      <Touchable hitSlop={4} onPress={onPress} style={[styles.plain, style]}>
        <Text style={styles.plainText}>{text}</Text>
      </Touchable>
    );
  }
  return (
    <Touchable
      aria-label={text}
      loading={loading}
      onPress={onPress}
      style={[isBlue ? styles.blue : styles.blueBorder, { flex }, style]}
    >
      {loading ? (
        <ActivityIndicator color={color} style={styles.spinner} />
      ) : (
        <>
          <TextComponent variant="DMSansSemiBold14_1" style={[styles.text, { color }]}>
            {text}
          </TextComponent>
          {hasArrow && <SvgImage source={{ uri: arrowRight(color) }} style={styles.arrow} />}
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  body: { justifyContent: 'space-evenly', paddingTop: 16, backgroundColor: '#fff' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  icon: { width: 24, height: 24, marginRight: 8 },
  title: { flex: 1, maxWidth: '70%' },
  titleText: {
    fontFamily: FONTS.plusJakartaSansSemiBold,
    fontSize: 20,
    lineHeight: 24,
    color: ink.text,
  },
  close: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#F7F8F8',
  },
  cross: { width: 24, height: 24 },
  description: {
    width: SIZES.width - 90,
    marginVertical: 10,
    paddingVertical: 5,
  },
  descriptionText: { fontFamily: FONTS.dmSansRegular, fontSize: 14, lineHeight: 18, color: '#6A6D76' },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  blue: {
    flexDirection: 'row',
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 16,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: ink.brand,
  },
  blueBorder: {
    flexDirection: 'row',
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 15,
    paddingHorizontal: 10,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: ink.brand,
    backgroundColor: '#FFF',
  },
  text: { flexShrink: 1, textAlign: 'center' },
  arrow: { width: 16, height: 16 },
  // As high as the text that it replaces.
  spinner: { height: 18 },
  plain: { paddingVertical: 10, paddingHorizontal: 16, borderRadius: 12, borderWidth: 1, borderColor: ink.brand },
  plainText: { fontFamily: FONTS.plusJakartaSansSemiBold, fontSize: 14, color: ink.brand },
});

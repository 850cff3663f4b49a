import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import ToastHost, { BaseToast, type ToastConfig, type ToastConfigParams } from 'react-native-toast-message';
import { hideNotification, type Notification } from '@/api/appNotification';
import { COLORS, FONTS, SIZES } from '@/theme/theme';
import { checkCircle, warning } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';

const layout = (borderLeftColor: string, icon: (color: string) => string) => (props: ToastConfigParams<unknown>) => (
  <BaseToast
    {...props}
    // A hidden toast stays in the page, where neither the Tab key nor a screen reader may find it.
    touchableContainerProps={{ role: 'alert', 'aria-hidden': !props.isVisible, focusable: false }}
    style={[styles.toast, { borderLeftColor }]}
    renderLeadingIcon={() => <SvgImage source={{ uri: icon(borderLeftColor) }} style={styles.icon} />}
    contentContainerStyle={styles.texts}
    text1Style={styles.title}
    text1NumberOfLines={2}
    text2Style={styles.text}
    text2NumberOfLines={2}
  />
);

const config: ToastConfig = { success: layout('#0D8020', checkCircle), error: layout('#B21212', warning) };

/** The toast itself; without a notification it slides away. */
export function Toast({ notification }: { notification?: Notification }) {
  useEffect(() => {
    if (notification) ToastHost.show({ ...notification, autoHide: false, swipeable: false, onPress: hideNotification });
    else ToastHost.hide();
  }, [notification]);
  return <ToastHost config={config} />;
}

const styles = StyleSheet.create({
  toast: { maxWidth: SIZES.width - 20, height: 'auto', minHeight: 60 },
  icon: { alignSelf: 'center', width: 20, height: 20, marginLeft: 12 },
  texts: { paddingHorizontal: 12, paddingVertical: 10 },
  title: { fontFamily: FONTS.plusJakartaSansBold, fontWeight: 'normal', fontSize: 14, color: COLORS.primaryText },
  text: { fontFamily: FONTS.plusJakartaSansRegular, fontSize: 12, color: '#4D4D54' },
});

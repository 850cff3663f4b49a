import Toast, { BaseToast, type ToastConfig, type ToastConfigParams } from 'react-native-toast-message';
import { FONTS } from '@/theme/theme';

const layout = (borderLeftColor: string) => (props: ToastConfigParams<unknown>) => (
  <BaseToast
    {...props}
    style={{ borderLeftColor }}
    text1Style={{ fontFamily: FONTS.plusJakartaSansBold }}
    text1NumberOfLines={2}
    text2Style={{ fontFamily: FONTS.plusJakartaSansRegular }}
    text2NumberOfLines={2}
  />
);

const config: ToastConfig = { success: layout('#0D8020'), error: layout('#B21212') };

/** Shows what `appNotification` is told, above everything else. It needs nothing of the store. */
export const Toasts = () => <Toast config={config} />;

import Toast, { BaseToast, type ToastConfig, type ToastConfigParams } from 'react-native-toast-message';

const layout = (borderLeftColor: string) => (props: ToastConfigParams<unknown>) => (
  <BaseToast {...props} style={{ borderLeftColor }} text1NumberOfLines={2} text2NumberOfLines={2} />
);

const config: ToastConfig = { success: layout('#0D8020'), error: layout('#B21212') };

/** Shows what `appNotification` is told, above everything else. It needs nothing of the store. */
export const Toasts = () => <Toast config={config} />;

import { DeviceEventEmitter, NativeEventEmitter, NativeModules } from 'react-native';

export interface Widgets {
  /** Taps on the app's home-screen widgets, by the action that the widget names. Gives the function that ends it. */
  onAction(listener: (action: string) => void): () => void;
}

/** The app's native part reports a tap in one of two ways. */
const native = NativeModules.MyEventEmitter;

export const widgets: Widgets = {
  onAction(listener) {
    const subscriptions = [
      DeviceEventEmitter.addListener('widgetEvent', ({ widgetClicked }: { widgetClicked: string }) =>
        listener(widgetClicked),
      ),
    ];
    if (native) {
      const custom = new NativeEventEmitter<{ onCustomEvent: [{ url: string }] }>(native);
      subscriptions.push(custom.addListener('onCustomEvent', ({ url }) => listener(url)));
    }
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};

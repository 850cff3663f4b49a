import { type Ref, useImperativeHandle, useRef } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { openElsewhere } from './openElsewhere';
import { isPage } from './pageAddress';

export interface WebPageHandle {
  /** Runs a script in the page. */
  run(script: string): void;
}

export interface WebPageProps {
  /** A web address, or a page of the app's own as text, which gets an origin of its own. */
  source: { uri: string } | { html: string };
  ref?: Ref<WebPageHandle>;
  style?: StyleProp<ViewStyle>;
  /** What the page says by `window.ReactNativeWebView.postMessage(text)`. */
  onMessage?: (text: string) => void;
  /** A script that runs once the page has loaded. */
  startScript?: string;
  onLoadStart?: () => void;
  /** Each time a page has finished loading, one that failed included. */
  onLoadEnd?: () => void;
  /** The page couldn't be loaded, or the phone has ended it for want of memory. */
  onError?: () => void;
  /** Whether a link opens in the page. Other addresses are offered to the phone's other apps. */
  opensInPage?: (url: string) => boolean;
  /**
   * Keeps no cookies and no storage. Android then clears those of all other pages too: set it only where it is needed.
   */
  isPrivate?: boolean;
  /** A spinner until the first page has loaded. */
  hasSpinner?: boolean;
  /** True when left out. */
  scrolls?: boolean;
  /** On iOS: the page can be pulled beyond its ends. The same as `scrolls` when left out. */
  bounces?: boolean;
  /** Names the page for screen readers. */
  label?: string;
}

export function WebPage({
  source,
  ref,
  style,
  onMessage,
  startScript,
  onLoadStart,
  onLoadEnd,
  onError,
  opensInPage = isPage,
  isPrivate,
  hasSpinner,
  scrolls = true,
  bounces = scrolls,
  label,
}: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const isText = 'html' in source;
  // The phone hands back the value of the last line, and complains about some values. "true" is always fine.
  const run = (script: string) => view.current?.injectJavaScript(`${script};true;`);
  const goTo = (url?: string) => url && run(`location.href = ${JSON.stringify(url)}`);
  useImperativeHandle(ref, () => ({ run }));

  return (
    <WebView<object>
      ref={view}
      source={source}
      style={[{ backgroundColor: 'transparent' }, style]}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // iOS asks about frames inside the page too, such as a video. They may show any page, but open no other app.
        // Android asks about the page itself, without a word on frames.
        const staysHere =
          opensInPage(url) || /^(about|blob|data|javascript):/i.test(url) || (isTopFrame === false && isPage(url));
        if (!staysHere) openElsewhere(url).then(goTo, () => undefined);
        return staysHere;
      }}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      injectedJavaScript={startScript && `${startScript};true;`}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={onError}
      onRenderProcessGone={onError}
      onContentProcessDidTerminate={onError}
      incognito={isPrivate}
      cacheEnabled={!isPrivate && !isText}
      // The user has tapped to open the app's own video, so it may start by itself.
      mediaPlaybackRequiresUserAction={!isText}
      allowsInlineMediaPlayback
      // The app's own pages name no width, and Android would draw them as if they were made for a desktop.
      scalesPageToFit={!isText}
      startInLoadingState={hasSpinner}
      renderLoading={() => <ActivityIndicator style={StyleSheet.absoluteFill} />}
      scrollEnabled={scrolls}
      bounces={bounces}
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      setSupportMultipleWindows={false}
      accessibilityLabel={label}
    />
  );
}

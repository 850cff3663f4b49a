import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { nextTurn } from '../nextTurn';
import { svgOfData, svgOfReply } from './markup';
import { SvgPicture } from './SvgPicture';

const MOST_ATTEMPTS = 2;

/** The markup of every address that has been fetched, for as long as the app runs. */
const fetched = new Map<string, string>();

const markupAtHand = (uri: string) => (uri.startsWith('data:image/svg') ? svgOfData(uri) : fetched.get(uri));

async function fetchMarkup(uri: string, signal: AbortSignal) {
  const reply = await fetch(uri, { signal });
  const markup = reply.ok ? svgOfReply(await reply.text()) : '';
  if (!markup) throw new Error(`No picture at ${uri}`);
  fetched.set(uri, markup);
  return markup;
}

export type SvgImageProps = {
  /** A picture string, or the address of an SVG file. */
  source: { uri?: string | null };
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** When there is no address, and when the picture can't be had after the second attempt. */
  onError?: () => void;
  /** At the start of every attempt. */
  onLoadingStart?: () => void;
  /** When the picture is drawn, and when there is no address. Never after a failed load. */
  onLoadingEnd?: () => void;
  /** Keeps the size in the picture's own markup, from the top left corner; what is beyond the view is cut off. */
  coverBack?: boolean;
  renderToHardwareTextureAndroid?: boolean;
};

/** Draws one SVG picture. It takes no touches: a tap reaches what lies under it. */
export function SvgImage({
  source,
  style,
  containerStyle,
  onError,
  onLoadingStart,
  onLoadingEnd,
  coverBack,
  renderToHardwareTextureAndroid = true,
}: SvgImageProps) {
  const uri = source.uri ?? '';
  const start = (previous: string) => {
    const markup = markupAtHand(uri);
    return { uri, markup: markup ?? previous, isLoading: uri !== '' && markup === undefined };
  };
  const [picture, setPicture] = useState(() => start(''));
  // A picture that is at hand shows at once, without an empty frame in between.
  if (picture.uri !== uri) setPicture(start(picture.markup));

  const report = useEffectEvent((what: 'start' | 'end' | 'error') => {
    ({ start: onLoadingStart, end: onLoadingEnd, error: onError })[what]?.();
  });

  useEffect(() => {
    const markup = markupAtHand(uri);
    if (!uri || markup !== undefined) {
      report('start');
      if (!markup) report('error');
      if (!uri) report('end');
      // Another view may have fetched it since this one was drawn.
      else setPicture((drawn) => (drawn.isLoading ? { uri, markup: markup ?? '', isLoading: false } : drawn));
      return;
    }

    const cancel = new AbortController();
    const load = async (attempt: number) => {
      report('start');
      try {
        await nextTurn();
        if (cancel.signal.aborted) return;
        const loaded = await fetchMarkup(uri, cancel.signal);
        if (!cancel.signal.aborted) setPicture({ uri, markup: loaded, isLoading: false });
      } catch {
        if (cancel.signal.aborted) return;
        if (attempt < MOST_ATTEMPTS) return load(attempt + 1);
        setPicture(({ markup: previous }) => ({ uri, markup: previous, isLoading: false }));
        report('error');
      }
    };
    load(1);
    return () => cancel.abort();
  }, [uri]);

  if (picture.isLoading || !picture.markup) return <View style={[containerStyle, style, styles.view]} />;
  return (
    <View
      style={[style, containerStyle, styles.view]}
      renderToHardwareTextureAndroid={renderToHardwareTextureAndroid}
      aria-hidden
    >
      <SvgPicture
        markup={picture.markup}
        coverBack={coverBack}
        onLoad={() => onLoadingEnd?.()}
        onError={() => onError?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { overflow: 'hidden', pointerEvents: 'none' },
});

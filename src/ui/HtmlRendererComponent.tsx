import { memo, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WebPage } from '@/platform/WebPage';
import { htmlPage, reportedHeight } from './htmlPage';
import { Skeleton } from './Skeleton';

/** Links open outside the app, because there is no way back to the text from here. */
const isTheText = (url: string) => !url || /^(about:|data:|#)/i.test(url);

let faces: string | undefined;

/** The CSS of the app's own font: undefined while it loads, and empty if it can't be loaded. */
function useFaces() {
  const [found, setFound] = useState(faces);
  useEffect(() => {
    if (found !== undefined) return;
    const keep = (css: string) => {
      faces = css || undefined;
      setFound(css);
    };
    import('@/assets/dmSans').then(
      ({ dmSans }) => keep(dmSans),
      () => keep(''),
    );
  }, []);
  return found;
}

export type HtmlRendererComponentProps = {
  /** The server's HTML. While it is empty, a block stands in its place. */
  content?: string | null;
  /** A height given here wins over the content's own. */
  style?: StyleProp<ViewStyle>;
  /** False for content that is a whole page by itself. */
  isTemplateRequired?: boolean;
  onError?: () => void;
  onLoadingStart?: () => void;
  /** Half a second after the page has loaded, when it has its height. */
  onLoadingEnd?: () => void;
};

/** Shows a text of the server in a page of its own, as high as the text. */
export const HtmlRendererComponent = memo(function HtmlRendererComponent({
  content,
  style,
  isTemplateRequired = true,
  onError,
  onLoadingStart,
  onLoadingEnd,
}: HtmlRendererComponentProps) {
  const startHeight = StyleSheet.flatten(style)?.height || 100;
  const [reported, setReported] = useState<{ of: string; height: number }>();
  const face = useFaces();
  const loaded = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(loaded.current), []);

  if (!content) {
    return (
      <View style={[styles.place, style]}>
        <Skeleton />
      </View>
    );
  }
  return (
    <View style={[styles.page, { height: reported?.of === content ? reported.height : startHeight }, style]}>
      {face !== undefined && (
        <WebPage
          // The first line of a whole page has to stay the first, so the font follows the page.
          source={{ html: isTemplateRequired ? htmlPage(content, face) : `${content}<style>${face}</style>` }}
          style={styles.fill}
          scrolls={false}
          hasSpinner
          opensInPage={isTheText}
          onLoadStart={onLoadingStart}
          onLoadEnd={() => {
            clearTimeout(loaded.current);
            loaded.current = setTimeout(() => onLoadingEnd?.(), 500);
          }}
          onError={onError}
          onMessage={(message) => {
            const height = reportedHeight(message);
            if (height !== undefined) setReported({ of: content, height });
          }}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  place: { width: '100%', height: '100%', pointerEvents: 'none' },
  page: { width: '100%' },
  fill: { flex: 1, backgroundColor: 'transparent' },
});

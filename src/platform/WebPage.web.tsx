import { type CSSProperties, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { links } from './links';
import { isPage } from './pageAddress';
import type { WebPageProps } from './WebPage';

/** A message of the page: a text for the app, the address of a tapped link, or how far down the page its target is. */
type Said = { text: string } | { link: string } | { place: number };

/**
 * Gives one of the app's own pages the bridge that a phone's web view has. The channel belongs to this document alone,
 * so a page that opens in the frame later gets no messages.
 */
const bridge = (startScript: string | undefined) => `<script>(() => {
  const run = (0, eval);
  const { port1, port2 } = new MessageChannel();
  window.ReactNativeWebView = { postMessage: (text) => port1.postMessage({ text: String(text) }) };
  port1.onmessage = ({ data }) => run(data);
  parent.postMessage('bridge', '*', [port2]);
  ${startScript ? `addEventListener('load', () => run(${JSON.stringify(startScript).replace(/</g, '\\u003c')}));` : ''}
  addEventListener('click', (event) => {
    const link = event.target.closest('a[href]');
    const address = link?.getAttribute('href');
    if (!link || event.defaultPrevented || /^javascript:/i.test(address)) return;
    event.preventDefault();
    // A script of the page could press links too, and only the user may.
    if (!event.isTrusted) return;
    if (address[0] !== '#') return port1.postMessage({ link: link.href });
    const name = decodeURIComponent(address.slice(1));
    const place = document.getElementById(name) ?? document.getElementsByName(name)[0];
    if (!place && name && name !== 'top') return;
    (place ?? document.documentElement).scrollIntoView();
    port1.postMessage({ place: place ? place.getBoundingClientRect().top : 0 });
  });
})()</script>`;

function withBridge(html: string, startScript?: string) {
  const start = /^\s*<!doctype[^>]*>/i.exec(html)?.[0] ?? '';
  return start + bridge(startScript) + html.slice(start.length);
}

/** Scrolls to a place in the page when the app scrolls, not the page itself. */
function scrollTo(frame: HTMLElement | null, place: number) {
  const mark = document.createElement('div');
  Object.assign(mark.style, { position: 'absolute', top: `${place}px` });
  frame?.before(mark);
  mark.scrollIntoView({ behavior: 'smooth' });
  mark.remove();
}

/**
 * Draws the page in a frame that never has the app's own origin, so the page can't reach the app or its storage. A page
 * from an address has no bridge here.
 */
export function WebPage({
  source,
  ref,
  style,
  onMessage,
  startScript,
  onLoadStart,
  onLoadEnd,
  opensInPage = isPage,
  hasSpinner,
  scrolls = true,
  label = 'Web page',
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const port = useRef<MessagePort>(undefined);
  const [isLoading, setIsLoading] = useState(true);
  const html = 'html' in source ? source.html : undefined;
  const uri = 'uri' in source ? source.uri : undefined;

  const hear = (said: Said) => {
    if ('text' in said) onMessage?.(said.text);
    else if ('place' in said) scrollTo(frame.current, said.place);
    else if (opensInPage(said.link)) port.current?.postMessage(`location.href = ${JSON.stringify(said.link)}`);
    else links.open(said.link).catch(() => undefined);
  };
  const latest = useRef({ hear, onLoadStart });
  useLayoutEffect(() => {
    latest.current = { hear, onLoadStart };
  });

  useLayoutEffect(() => {
    latest.current.onLoadStart?.();
    if (html === undefined) return;
    const connect = ({ source: sender, data, ports }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || data !== 'bridge' || port.current) return;
      port.current = ports[0];
      ports[0]!.onmessage = (event: MessageEvent<Said>) => latest.current.hear(event.data);
    };
    window.addEventListener('message', connect);
    return () => {
      window.removeEventListener('message', connect);
      port.current?.close();
      port.current = undefined;
    };
  }, [html, uri]);

  useImperativeHandle(ref, () => ({ run: (script) => port.current?.postMessage(script) }));

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        title={label}
        sandbox="allow-scripts allow-forms allow-popups"
        referrerPolicy="no-referrer"
        src={uri}
        srcDoc={html === undefined ? undefined : withBridge(html, startScript)}
        scrolling={scrolls ? 'auto' : 'no'}
        style={fill}
        onLoad={() => {
          setIsLoading(false);
          onLoadEnd?.();
        }}
      />
      {hasSpinner && isLoading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const fill: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 };

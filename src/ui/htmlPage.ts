const FONT = 'https://fonts.googleapis.com/css2?family=Manrope:wght@300;400;500;600;700;800&display=swap';

/** Only scripts with this key run. The server's text can't know it. */
const KEY = Math.random().toString(36).slice(2);

/** A `meta` tag in the text could send the page to another address. */
const withoutMeta = (content: string) => content.replace(/<meta\b/gi, '<wbr');

/**
 * A page around a piece of the server's HTML. It reports the height of its content, and again whenever that changes:
 * when the font or a picture has arrived. `faces` declares DM Sans, for when the font service doesn't answer. No script
 * of the text runs, so only a tap follows a link.
 */
export const htmlPage = (content: string, faces = '') => `<!DOCTYPE html>
<html>
<head>
<meta charset="UTF-8">
<meta http-equiv="X-UA-Compatible" content="IE=edge">
<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${KEY}'; frame-src https:">
<meta name="viewport" content="width=device-width, height=device-height, initial-scale=1, minimum-scale=1, maximum-scale=5">
<link rel="preconnect" href="https://fonts.googleapis.com">
<link rel="preconnect" href="https://fonts.gstatic.com" crossorigin>
<link rel="stylesheet" href="${FONT}" media="print" id="font">
<script nonce="${KEY}">
document.getElementById('font').onload = function () { this.media = 'all'; };
</script>
<style>
${faces}
html, body { margin: 0; padding: 0; background: transparent; font-family: Manrope, 'DM Sans', sans-serif;
  -webkit-user-select: none; user-select: none; -webkit-touch-callout: none; }
a { color: #1E56FF; }
#content { width: 100%; overflow: hidden; overflow-wrap: anywhere; }
</style>
</head>
<body>
<div id="content">${withoutMeta(content)}</div>
<script nonce="${KEY}">
new ResizeObserver(function () {
  var block = document.getElementById('content');
  var height = block ? Math.ceil(block.getBoundingClientRect().height) : 0;
  window.ReactNativeWebView.postMessage(JSON.stringify({ type: 'contentHeight', data: { height: height } }));
}).observe(document.getElementById('content'));
</script>
</body>
</html>`;

/** The height that a page's message reports, if it is such a message. */
export function reportedHeight(message: string): number | undefined {
  try {
    const { type, data } = JSON.parse(message);
    return type === 'contentHeight' && Number.isFinite(data?.height) ? data.height : undefined;
  } catch {
    // Other pages of the server post messages of their own.
    return undefined;
  }
}

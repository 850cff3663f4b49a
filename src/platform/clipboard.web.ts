import { phone } from './browserPhone';

/** The older way, for a page that may not use the newer one. */
function copySelected(text: string) {
  const area = document.createElement('textarea');
  area.value = text;
  document.body.append(area);
  area.select();
  const isCopied = document.execCommand('copy');
  area.remove();
  return isCopied;
}

export const clipboard = {
  async copy(text: string) {
    phone.copied = text;
    try {
      await navigator.clipboard.writeText(text);
      return true;
    } catch {
      return copySelected(text);
    }
  },
};

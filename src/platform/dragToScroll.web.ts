/** In pixels: the mouse may move this far during a click. */
const SLACK = 6;

const canScroll = (element: Element, axis: 'x' | 'y') => {
  const { overflowX, overflowY } = getComputedStyle(element);
  return axis === 'x'
    ? element.scrollWidth > element.clientWidth && /auto|scroll/.test(overflowX)
    : element.scrollHeight > element.clientHeight && /auto|scroll/.test(overflowY);
};

function scrollableAround(start: Element, axis: 'x' | 'y') {
  for (let element: Element | null = start; element; element = element.parentElement) {
    // This element handles drags itself.
    if (getComputedStyle(element).touchAction === 'none') return;
    if (element instanceof HTMLElement && canScroll(element, axis)) return element;
  }
}

/** Lets a mouse drag lists and strips of cards, as a finger does on a phone. */
export function dragToScroll() {
  addEventListener('pointerdown', (down) => {
    const target = down.target as Element;
    if (down.pointerType !== 'mouse' || down.button !== 0 || target.closest('input, textarea')) return;
    let list: HTMLElement | undefined;
    let from = { left: 0, top: 0 };

    const move = ({ clientX, clientY }: PointerEvent) => {
      const [x, y] = [clientX - down.clientX, clientY - down.clientY];
      if (!list && Math.max(Math.abs(x), Math.abs(y)) > SLACK) {
        list = scrollableAround(target, Math.abs(x) > Math.abs(y) ? 'x' : 'y');
        if (!list) return end();
        from = { left: list.scrollLeft, top: list.scrollTop };
        // With snapping, the list would jump from card to card under the mouse.
        list.style.scrollSnapType = 'none';
        document.body.style.userSelect = 'none';
      }
      // Not `scrollTo`: React Native replaces it with a function that would scroll to the top here.
      list?.scroll({ left: from.left - x, top: from.top - y, behavior: 'instant' });
    };

    const end = () => {
      removeEventListener('pointermove', move);
      removeEventListener('pointerup', end);
      removeEventListener('pointercancel', end);
      if (!list) return;
      list.style.scrollSnapType = '';
      document.body.style.userSelect = '';
      // The click that ends a drag must not press the control under the mouse.
      const swallow = (click: MouseEvent) => click.stopPropagation();
      addEventListener('click', swallow, true);
      setTimeout(() => removeEventListener('click', swallow, true));
    };

    addEventListener('pointermove', move);
    addEventListener('pointerup', end);
    addEventListener('pointercancel', end);
  });
  // The browser's own dragging of pictures and links would end ours.
  addEventListener('dragstart', (event) => event.preventDefault());
}

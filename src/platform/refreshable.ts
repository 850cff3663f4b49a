const lists = new Map<HTMLElement, () => void>();

/** Whether nothing covers the middle of the element. */
function isInFront(element: HTMLElement) {
  const { left, top, width, height } = element.getBoundingClientRect();
  return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
}

/** The lists of the browser build that can be pulled down. */
export const refreshable = {
  add(element: HTMLElement, refresh: () => void) {
    lists.set(element, refresh);
    return () => {
      lists.delete(element);
    };
  },
  /** Refreshes the list in front; false when there is none. */
  refresh() {
    const seen = [...lists.keys()].filter((element) => element.checkVisibility());
    const element = seen.findLast(isInFront) ?? seen.at(-1);
    if (element) lists.get(element)?.();
    return Boolean(element);
  },
};

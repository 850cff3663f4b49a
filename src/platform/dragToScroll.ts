/** On a phone a finger scrolls; only a mouse needs help. */
export const dragToScroll = () => undefined;

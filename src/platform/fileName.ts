/** Policy numbers hold slashes, and a server's text must not lead out of the folder either. */
export const safeName = (name: string) => name.replace(/[/\\:*?"<>|\p{Cc}]/gu, '_').replace(/^\.+/, '_') || 'document';

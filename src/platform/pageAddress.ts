/** Whether a web page may go there by itself; other addresses, such as those of payment apps, belong to the phone. */
export const isPage = (url: string) => !url || /^(https?:|\/|#|about:)/i.test(url);

/** A person's name as a header value. Phones send any script as it is. */
export const headerName = (name: string) => name;

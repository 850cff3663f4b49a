/** A person's name as a header value. Browsers refuse most scripts there, so the name goes percent-encoded. */
export const headerName = (name: string) => encodeURIComponent(name);

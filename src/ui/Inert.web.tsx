import type { InertProps } from './Inert';

/** In the browser the Tab key stays out of it as well. */
export const Inert = ({ children, when }: InertProps) => (
  <div inert={when} style={{ display: 'contents' }}>
    {children}
  </div>
);

/** An event with its listeners. */
export function signal<Value>() {
  const listeners = new Set<(value: Value) => void>();
  return {
    /** Gives the function that ends it. */
    on(listener: (value: Value) => void) {
      // The same function may be added twice, and each time is ended by itself.
      const own = (value: Value) => listener(value);
      listeners.add(own);
      return () => {
        listeners.delete(own);
      };
    },
    send(value: Value) {
      for (const listener of [...listeners]) listener(value);
    },
  };
}

import isEqual from 'fast-deep-equal';

/** The answers that differ from those that a form began with. */
export const changesOf = <Answers extends object>(answers: Answers | null | undefined, before: object | null = {}) =>
  Object.fromEntries(
    Object.entries(answers ?? {}).filter(([name, value]) => !isEqual(value, before?.[name as keyof typeof before])),
  ) as Partial<Answers>;

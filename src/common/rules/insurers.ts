/** Whether the text holds these letters in their order, with anything between them. */
function holdsInOrder(text: string, letters: string) {
  let at = -1;
  return [...letters].every((letter) => {
    at = text.indexOf(letter, at + 1);
    return at >= 0;
  });
}

/** Keeps, in their order, the insurers whose names hold the letters of the search; an empty search keeps all. */
export const searchInsurers = <Insurer extends { name?: string }>(insurers: Insurer[], search: string) =>
  insurers.filter(({ name = '' }) => holdsInOrder(name.toLowerCase(), search.toLowerCase()));

import type { SelectOption } from '@/common/constants';

export type Option = SelectOption<string | number>;

/** Whether the text holds all the words in their order, with anything between them. */
function holdsWords(text: string, words: string[]) {
  let from = 0;
  return words.every((word) => {
    const at = text.indexOf(word, from);
    from = at + word.length;
    return at >= 0;
  });
}

/** The options that match. If there are none, the text itself is offered as a new one. */
export function searchOptions(options: Option[], searchText: string): Option[] {
  if (!searchText.trim()) return options;
  const words = searchText.toLowerCase().split(' ');
  const found = options.filter(({ label }) => holdsWords((label ?? '').toLowerCase(), words));
  return found.length > 0 ? found : [{ label: `Add "${searchText}"`, value: searchText }];
}

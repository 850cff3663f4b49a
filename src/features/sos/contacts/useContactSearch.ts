import { useState } from 'react';
import { debounce } from '@/common/debounce';
import { useAppSelector } from '@/store';
import type { ChosenContact } from '@/store/slices/sos';

const PAUSE = 200;

/** All contacts that can be chosen, typed-in ones first; a moment after the last key those whose name has the text. */
export function useContactSearch() {
  const typedIn = useAppSelector(({ contactState }) => contactState.selectedManualContacts);
  const phoneBook = useAppSelector(({ contactState }) => contactState.contactMembers);
  const [text, setText] = useState('');
  const [query, setQuery] = useState('');
  const [search] = useState(() => debounce(setQuery, PAUSE));

  const type = (next: string) => {
    setText(next);
    search(next);
  };
  const isFound = ({ name }: ChosenContact) => name.toLowerCase().includes(query.toLowerCase());
  const inputState: [string, (next: string) => void] = [text, type];
  return { inputState, query, contacts: [...typedIn, ...phoneBook].filter(isFound) };
}

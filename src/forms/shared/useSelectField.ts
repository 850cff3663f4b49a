import { useEffect, useRef, useState } from 'react';
import { inTime } from '@/common/inTime';
import { selectMapper } from '@/common/rules/formatting';
import { latest } from '@/common/session';
import type { InputProps } from './input';

export type SelectFieldProps = InputProps & {
  selectValueMapperType?: string;
  /** Loads the options, which then come with the next `validations`. */
  asyncCall?: () => Promise<unknown>;
  hasSearch?: boolean;
};

const none = {};
const idle = { loading: false, hasError: false };
const failed = { loading: false, hasError: true };
/** All loaded options lie in one place of the store, so the next field's options replace them. */
const begin = latest();

/** `reloadOn`: the options are loaded again whenever it changes. */
export function useSelectField(
  {
    name = '',
    value,
    label = '',
    onChange,
    disabled,
    readonly,
    validations,
    selectValueMapperType,
    asyncCall,
    hasSearch,
  }: SelectFieldProps,
  reloadOn?: unknown,
) {
  const [isOpen, setIsOpen] = useState(false);
  const [searchText, setSearchText] = useState('');
  const [dataStatus, setDataStatus] = useState(idle);
  const isLoading = dataStatus.loading;
  const loadedOn = useRef<unknown>(none);
  const isLatest = useRef<() => boolean>(() => true);

  const load = () => {
    isLatest.current = begin();
    setDataStatus({ loading: true, hasError: false });
    if (!asyncCall) return;
    const loaded = asyncCall().then(() => idle);
    void inTime(loaded, (outcome = failed) => setDataStatus(outcome));
  };
  // One load at a time. After a change in between, the options load again.
  useEffect(() => {
    if (!asyncCall || isLoading || loadedOn.current === reloadOn) return;
    loadedOn.current = reloadOn;
    load();
  }, [reloadOn, isLoading]);

  const mapped = selectValueMapperType && selectMapper({ selectValueMapperType, value, validations });
  const shown = String(mapped || (value ?? ''));

  const sheet = {
    modalVisible: isOpen,
    toggleModal: () => setIsOpen(false),
    option: validations?.option,
    label,
    selectedValue: value,
    onChange: (picked: string | number) => onChange?.({ name, value: picked as string }),
    searchEnabled: hasSearch,
    searchText,
    onSearchChange: setSearchText,
    dataStatus,
    retryCall: load,
  };
  const pressProps = {
    role: 'button',
    disabled: disabled || readonly,
    onPress: () => {
      setIsOpen(true);
      if (asyncCall && !isLatest.current()) load();
    },
  } as const;
  return { shown, isLoading, sheet, pressProps };
}

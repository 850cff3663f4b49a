import type { Insurer } from '@/api/types/policies';
import { InsurerList } from '@/forms/InsurerList';
import type { useInsurers } from '@/forms/useInsurers';
import { action, useAppDispatch } from '@/store';
import { loadPlansAhead } from '@/store/actions';
import { logEntry } from './entryEvents';

interface InsurerScreenProps {
  search: string;
  list: ReturnType<typeof useInsurers>;
  onNext: () => void;
}

/** The insurers that sell the chosen kind of insurance. */
export function InsurerScreen({ search, list, onNext }: InsurerScreenProps) {
  const dispatch = useAppDispatch();

  const choose = ({ id, name }: Insurer) => {
    dispatch(action.addPolicyAction.changeInsurerDetail({ insurerId: id }));
    loadPlansAhead();
    logEntry('Manual_details_submitted', { Insurer_name: name });
    onNext();
  };

  return <InsurerList search={search} list={list} onChoose={choose} />;
}

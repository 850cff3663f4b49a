import type { Insurer } from '@/api/types/policies';
import { InsurerList } from '@/forms/InsurerList';
import type { useInsurers } from '@/forms/useInsurers';
import { action, store, useAppDispatch } from '@/store';
import { getPlanDetailsAsyncAction } from '@/store/actions';
import { tellEntry } from './entryEvents';

interface InsurerScreenProps {
  search: string;
  list: ReturnType<typeof useInsurers>;
  onNext: () => void;
}

/** A choice keeps the kind of insurance and begins a new form. */
export function InsurerScreen({ search, list, onNext }: InsurerScreenProps) {
  const dispatch = useAppDispatch();

  const choose = ({ id, name }: Insurer) => {
    dispatch(action.addPolicyAction.changeInsurerDetail({ insurerId: id }));
    const { subCategoryId } = store.getState().addPolicyState.policyDetails;
    // The form offers to load them again.
    getPlanDetailsAsyncAction(id, subCategoryId).catch(() => undefined);
    tellEntry('Manual_details_submitted', { Insurer_name: name });
    onNext();
  };

  return <InsurerList search={search} list={list} onChoose={choose} />;
}

import type { Id } from '@/api/types/common';
import type { SupportChoice } from '@/api/types/profile';
import { supportCategories } from '@/store';
import { useFetched } from '@/ui/useFetched';
import { ListField } from './ListField';

interface CategoryFieldProps {
  subjectId: Id;
  value: string;
  error?: string;
  onChoose: (category: SupportChoice) => void;
}

/** Each subject has categories of its own. */
export function CategoryField({ subjectId, ...field }: CategoryFieldProps) {
  const { data, dataStatus, retry } = useFetched('supportCategory', supportCategories, subjectId);
  return (
    <ListField
      {...field}
      label="Category"
      title="Select Category"
      list={data?.payload.data}
      dataStatus={dataStatus}
      retry={retry}
    />
  );
}

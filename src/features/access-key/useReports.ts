import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Id } from '@/api/types/common';
import { showTryAgain } from '@/store';
import { getAccessKeyReportAsyncAction } from '@/store/actions';

/** Opens the document that shows what a member can see. The first value tells whose is on its way. */
export function useReports() {
  const navigation = useNavigation();
  const [loading, setLoading] = useState<Id[]>([]);

  const open = async (familyId: Id | undefined, name: string | undefined) => {
    if (!familyId || loading.includes(familyId)) return;
    setLoading((ids) => [...ids, familyId]);
    // The call tells of its own failure.
    const report = await getAccessKeyReportAsyncAction(familyId, name).catch(() => undefined);
    setLoading((ids) => ids.filter((id) => id !== familyId));
    if (!report || !navigation.isFocused()) return;
    if (!report.link) return showTryAgain();
    navigation.navigate('PdfViewer', { source: { uri: report.link }, fileName: report.fileName });
  };
  return [loading, open] as const;
}

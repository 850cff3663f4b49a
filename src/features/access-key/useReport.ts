import { useNavigation } from '@react-navigation/native';
import type { AccessKeyMember } from '@/api/types/accessKey';
import { showTryAgain } from '@/store';
import { getAccessKeyReportAsyncAction } from '@/store/actions';
import { useBusy } from '@/ui/useBusy';

/** Opens the report of what a member can see. The first value is true while the report is loading. */
export function useReport({ familyId, name }: Partial<AccessKeyMember> = {}) {
  const navigation = useNavigation();
  const [isLoading, run] = useBusy();

  const open = () => {
    if (!familyId) return;
    void run(() => getAccessKeyReportAsyncAction(familyId, name), {
      lead: ({ link, fileName }) => {
        if (link) navigation.navigate('PdfViewer', { source: { uri: link }, fileName });
        else showTryAgain();
      },
    });
  };
  return [isLoading, open] as const;
}

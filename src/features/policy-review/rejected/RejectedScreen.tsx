import type { DashboardStackParamList } from '@/navigation/params/policy-review';
import { usePDMSFullDataHook } from '@/store/hooks';
import { useFindings } from '../found/useFindings';
import { RejectedPage } from './RejectedPage';

export interface RejectedScreenProps {
  /** Undefined in a tab. */
  route?: { params?: DashboardStackParamList['RejectedScreen'] };
}

/** The documents in which no policy could be read: those of one import, or of all. */
export function RejectedScreen({ route }: RejectedScreenProps) {
  const { syncType, eventId } = route?.params ?? {};
  return syncType ? <OfImport syncType={syncType} eventId={eventId} /> : <OfAll />;
}

function OfImport({ syncType, eventId }: NonNullable<DashboardStackParamList['RejectedScreen']>) {
  const { data, dataStatus, reloadStatus, retry } = useFindings(eventId, syncType, 'opening');
  return (
    <RejectedPage
      documents={data ? (data.rejectedData?.details ?? []) : undefined}
      dataStatus={data ? reloadStatus : dataStatus}
      reload={retry}
    />
  );
}

function OfAll() {
  const [{ data, loading, hasError, reloadStatus }, load] = usePDMSFullDataHook();
  return (
    <RejectedPage
      documents={data ? (data.policyPending?.rejectedData?.details ?? []) : undefined}
      dataStatus={data ? reloadStatus : { loading, hasError }}
      reload={load}
    />
  );
}

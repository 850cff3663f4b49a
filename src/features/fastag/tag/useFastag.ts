import type { Id } from '@/api/types/common';
import { sameId } from '@/common/ids';
import { getfastagBillersDetails, useAppSelector } from '@/store';
import { useFetched } from '@/ui/useFetched';

/** What is held of a vehicle's tag, and the bank that has issued it. */
export function useFastag(vehicleId: Id | undefined) {
  const fastag = useAppSelector(({ motorState }) =>
    motorState.fastagDetailsResponse?.find((each) => sameId(each.vehicleId, vehicleId)),
  );
  const { data: issuers } = useFetched('getfastagBillers', getfastagBillersDetails);
  return { fastag, issuer: issuers?.find(({ id }) => sameId(id, fastag?.billerId)) };
}

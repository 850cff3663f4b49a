import type { Id } from '@/api/types/common';
import { sameId } from '@/common/ids';
import { getfastagBillersDetails, useAppSelector } from '@/store';
import { useFetched } from '@/ui/useFetched';

/** The stored record of a vehicle's tag, and the bank that has issued the tag. */
export function useFastag(vehicleId: Id | undefined) {
  const fastag = useAppSelector(({ motorState }) =>
    motorState.fastagDetailsResponse?.find((each) => sameId(each.vehicleId, vehicleId)),
  );
  const { data: issuers } = useFetched('getfastagBillers', getfastagBillersDetails);
  return { fastag, issuer: issuers?.find(({ id }) => sameId(id, fastag?.billerId)) };
}

import * as api from '@/api';
import { appNotification } from '@/api/appNotification';
import { bodyData, fetcher } from '../fetcher';
import { type DataOf, fetchSlice, triple } from '../fetchSlice';
import { showFailure } from '../notices';

const withNotices = {
  done: () => appNotification('success', 'Details fetched successfully', 'success'),
  refused: showFailure,
};

export const complaintTypesSlice = fetchSlice<DataOf<typeof api.getComplaintTypes>>()(
  'getComplaintTypes',
  triple('getComplaintTypes'),
);
export const getComplaintTypesActions = complaintTypesSlice.actions;
export const RaiseDisputeComplaintTypes = fetcher(complaintTypesSlice, api.getComplaintTypes, bodyData);

export const queryByReferenceSlice = fetchSlice<DataOf<typeof api.queryTransactionByReferenceId>>()(
  'getQueryTransactionByReference',
  triple('getQueryTransactionByReference'),
);
export const getQueryTransactionByReferenceActions = queryByReferenceSlice.actions;
export const raiseDisputeByReference = fetcher(
  queryByReferenceSlice,
  api.queryTransactionByReferenceId,
  bodyData,
  withNotices,
);

export const queryByDateRangeSlice = fetchSlice<DataOf<typeof api.queryTransactionByDateRange>>()(
  'getQueryTransactionByDateRange',
  triple('getQueryTransactionByDateRange'),
);
export const getQueryTransactionByDateRangeActions = queryByDateRangeSlice.actions;
export const raiseDisputeByDateRange = fetcher(
  queryByDateRangeSlice,
  api.queryTransactionByDateRange,
  bodyData,
  withNotices,
);

export const complaintStatusSlice = fetchSlice<DataOf<typeof api.getComplaintStatus>>()(
  'getComplaintStatus',
  triple('getComplaintStatus'),
);
export const getComplaintStatusActions = complaintStatusSlice.actions;
export const RaiseDisputeComplaintStatus = fetcher(complaintStatusSlice, api.getComplaintStatus, bodyData, withNotices);

export const complaintHistorySlice = fetchSlice<DataOf<typeof api.getComplaintHistory>>()(
  'getComplaintHistory',
  triple('getComplaintHistory'),
);
export const getComplaintHistoryActions = complaintHistorySlice.actions;
export const RaiseDisputeComplaintHistory = fetcher(
  complaintHistorySlice,
  api.getComplaintHistory,
  bodyData,
  withNotices,
);

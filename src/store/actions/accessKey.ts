import { callGetAccessKeyReportLinkApi } from '@/api';
import { now } from '@/common/clock';
import { request } from './request';

/** The parameters of the PDF viewer for the report. */
export async function getAccessKeyReportAsyncAction(familyId: number | string, userName?: string | null) {
  const reply = await request(callGetAccessKeyReportLinkApi(familyId));
  return {
    link: reply.data?.data,
    fileName: `Nivora - Insurance Portfolio_${userName ?? ''}_${now()}.pdf`,
  };
}

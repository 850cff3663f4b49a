import { callGetAccessKeyReportLinkApi } from '@/api';
import { now } from '@/common/clock';
import { request } from './request';

/** What the PDF viewer needs to show the report. */
export async function getAccessKeyReportAsyncAction(familyId: number | string, userName?: string | null) {
  const reply = await request(callGetAccessKeyReportLinkApi(familyId));
  return {
    link: reply.data?.data,
    fileName: `Nivora - Insurance Portfolio_${userName ?? ''}_${now()}.pdf`,
  };
}

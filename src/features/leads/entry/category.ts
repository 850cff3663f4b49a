import type { HotLeadCategory, LeadBookings } from '@/api/types/leads';
import { CATEGORY_MAPPING } from '@/common/constants';

/** The form for a vehicle begins with the choice of the vehicle. */
export const isMotor = (category: string | undefined) => category === 'Car' || category === 'Bike';

/** The first page of a category's form. */
export const formOf = (category: string) => (isMotor(category) ? 'HotLeadMotorLandingHome' : 'HotLeadQuestionaireHome');

export const titleOf = ({ name }: HotLeadCategory) => CATEGORY_MAPPING[name] ?? name;

/** The open request of a category, with its call if a call is booked or was missed. */
export function openRequest(bookings: LeadBookings | null, name: string) {
  const open = bookings?.duplicateBannerCategoryList;
  return Array.isArray(open) ? open.find((request) => request?.category === name) : undefined;
}

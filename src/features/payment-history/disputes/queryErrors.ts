export interface Query {
  mobileNumber: string;
  fromDate?: Date;
  toDate?: Date;
  /** Any number on a payment's receipt. With it the other fields may stay empty. */
  reference: string;
}

/** The messages by field. A first day after the last one is always an error. */
export function queryErrors({ mobileNumber, fromDate, toDate, reference }: Query) {
  const errors: Partial<Record<keyof Query, string>> = {};
  if (fromDate && toDate && fromDate > toDate) {
    errors.fromDate = 'From date must be before To date';
    errors.toDate = 'To date must be after From date';
  }
  if (reference) return errors;
  if (!/^\d{10}$/.test(mobileNumber)) errors.mobileNumber = 'Please enter valid mobile number';
  if (!fromDate) errors.fromDate = 'Please select from date';
  if (!toDate) errors.toDate = 'Please select to date';
  if (!mobileNumber && !fromDate && !toDate) errors.reference = 'Please enter transaction reference id';
  return errors;
}

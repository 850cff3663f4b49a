import dayjs from 'dayjs';

/** "05 Mar 2025" */
export const challanDay = (date: string | undefined) => (date ? dayjs(date).format('DD MMM YYYY') : '');

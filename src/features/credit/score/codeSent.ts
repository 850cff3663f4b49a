import { appNotification } from '@/api/appNotification';

export const showCodeSent = (title = 'OTP sent succesfully') =>
  appNotification('success', title, 'Kindly enter here to proceed');

import { appNotification } from '@/api/appNotification';

export const tellCodeSent = (title = 'OTP sent succesfully') =>
  appNotification('success', title, 'Kindly enter here to proceed');

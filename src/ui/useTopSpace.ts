import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { deviceInfo } from '@/platform/deviceInfo';
import { platformName } from '@/platform/platformName';

const SPACE = platformName() === 'ios' ? 5 : deviceInfo.hasNotch ? 30 : 20;

/** The free space above a header. */
export const useTopSpace = () => useSafeAreaInsets().top + SPACE;

import { PlainSection } from '@/features/home-sections/Plain';

export const MotorClubHomeSection = () => <PlainSection title="Motor club" />;

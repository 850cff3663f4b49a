import { PlainSection } from '@/ui/plain';

export const MotorClubHomeSection = () => <PlainSection title="Motor club" />;

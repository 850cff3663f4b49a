export { LockScreenModal, type LockScreenModalProps } from './topFeatures/LockScreenModal';
export type { TopFeatureKey } from './topFeatures/table';

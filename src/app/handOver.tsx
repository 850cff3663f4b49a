import { type ComponentProps, Suspense } from 'react';
import { connectFamilyMemberSheet } from '@/forms/familyMemberSheet';
import { lazyUntilLoaded } from '@/ui/lazyUntilLoaded';

// `forms` shows a sheet of the feature `family`, which it can't import.

const DashBoardModal = lazyUntilLoaded(async () => (await import('@/features/family')).DashBoardModal);

const FamilyMemberSheet = (props: ComponentProps<typeof DashBoardModal>) => (
  <Suspense fallback={null}>
    <DashBoardModal {...props} />
  </Suspense>
);

connectFamilyMemberSheet(FamilyMemberSheet);

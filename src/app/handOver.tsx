import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, Suspense } from 'react';
import { connectFamilyMemberSheet } from '@/forms/familyMemberSheet';
import { lazyUntilLoaded } from '@/ui/lazyUntilLoaded';

// What a lower room draws of a higher one.

const DashBoardModal = lazyUntilLoaded(async () => (await import('@/features/family')).DashBoardModal);

function FamilyMemberSheet(props: Pick<ComponentProps<typeof DashBoardModal>, 'modalVisible' | 'toggleModal'>) {
  const navigation = useNavigation();
  return (
    <Suspense fallback={null}>
      <DashBoardModal {...props} navigation={navigation} />
    </Suspense>
  );
}

connectFamilyMemberSheet(FamilyMemberSheet);

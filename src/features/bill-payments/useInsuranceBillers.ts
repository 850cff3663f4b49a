import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/store';

/** Opens the list of insurers whose premiums can be paid. */
export function useInsuranceBillers() {
  const navigation = useNavigation();
  const category = useAppSelector(({ bbpsCategory }) => bbpsCategory.data?.data?.insuranceCategoryDetails);
  return () =>
    navigation.navigate('BharatBillPayNavigator', {
      screen: 'AllInsurance',
      params: { categoryId: category?.id, categoryName: category?.categoryName ?? 'Inusrance' },
    });
}

import { renderHook } from '@testing-library/react-native';
import { action, StoreProvider, store } from '@/store';
import { useVehicleForm } from './useVehicleForm';

test('the insurer’s plans are offered, though no other form has been opened', async () => {
  store.dispatch(action.catalogAction.stateChange({ planList: [{ name: 'Malwa Two-Wheeler Package' }] }));
  const { result } = renderHook(() => useVehicleForm('motor_single_question_set'), { wrapper: StoreProvider });
  const plan = result.current.form.questions.find(({ name }) => name === 'planName');
  expect(plan?.validations?.option).toEqual([expect.objectContaining({ value: 'Malwa Two-Wheeler Package' })]);
});

import { callGetInsurerPlanDetailsApi } from '@/api';
import { reply } from '@/api/testReply';
import { action, store } from '..';
import { getPlanDetailsAsyncAction, loadPlansAhead } from './catalog';

jest.mock('@/api', () => ({ callGetInsurerPlanDetailsApi: jest.fn() }));

test('a form waits for the plans that the choice of its insurer has begun to load, and for no others', async () => {
  const answers: ((reply: never) => void)[] = [];
  jest.mocked(callGetInsurerPlanDetailsApi).mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { initiatePolicyDetail } = action.addPolicyAction;
  for (const insurerId of [103, 104]) {
    store.dispatch(initiatePolicyDetail({ subCategoryId: 9, insurerId }));
    loadPlansAhead();
  }
  const asked = getPlanDetailsAsyncAction(104, 9);
  answers[1]!(reply([{ name: 'Gold' }]));
  answers[0]!(reply([{ name: 'Silver' }]));
  await asked;
  expect(store.getState().catalogState.planList).toEqual([{ name: 'Gold' }]);
  expect(answers).toHaveLength(2);
});

import { queryErrors } from './queryErrors';

const early = new Date(2026, 4, 1);
const late = new Date(2026, 4, 9);

test.each([
  ['nothing', {}, ['fromDate', 'mobileNumber', 'reference', 'toDate']],
  ['a number of the payment', { reference: 'PAY-1' }, []],
  ['half a mobile number', { mobileNumber: '98450', fromDate: early, toDate: late }, ['mobileNumber']],
  ['one end', { mobileNumber: '9845012345', fromDate: early }, ['toDate']],
  ['one day', { mobileNumber: '9845012345', fromDate: early, toDate: early }, []],
  ['crossed dates beside a number', { reference: 'PAY-1', fromDate: late, toDate: early }, ['fromDate', 'toDate']],
])('a look-up with %s', (_, query, wrong) => {
  expect(Object.keys(queryErrors({ mobileNumber: '', reference: '', ...query })).sort()).toEqual(wrong);
});

import { callAFLogEvent, callFirebaseEvent, callTrackEvent, setUserAttribute } from './analytics';
import { engagement, events } from './services';

const logged = () => events.splice(0).map(({ service, name, attributes }) => [service, name, attributes]);

beforeEach(logged);

test('events reach their service under their own or its predefined name', async () => {
  callTrackEvent('MC_PUC_refresh_');
  callAFLogEvent('af_portfoliocreated');
  await callFirebaseEvent('fb_signup', { method: 'email' });
  await callFirebaseEvent('fb_signin');
  await callFirebaseEvent('otp_verified', { Verify_status: true });
  expect(logged()).toEqual([
    ['engagement', 'MC_PUC_refresh_', {}],
    ['attribution', 'af_portfoliocreated', {}],
    ['analytics', 'sign_up', { method: 'email' }],
    ['analytics', 'login', {}],
    ['analytics', 'otp_verified', { Verify_status: true }],
  ]);
});

test.each([
  [
    'mobile',
    '+919876543210',
    [
      ['user phone', { phone: '+919876543210' }],
      ['user opt-in', { channel: 'whatsapp', isOn: true }],
    ],
  ],
  [
    'login',
    '9876543210',
    [
      ['user login', { id: '9876543210' }],
      ['customer user id', { id: '9876543210' }],
    ],
  ],
  ['login', 9876543210, []],
  ['notification', false, [['push opt-in', { isOn: false }]]],
  ['notification', 'true', []],
  ['Policy shared with someone', false, [['user attribute', { 'Policy shared with someone': '' }]]],
  ['City', 'Pune', [['user attribute', { City: 'Pune' }]]],
  // A name that every object has is still a custom one.
  ['constructor', 'x', [['user attribute', { constructor: 'x' }]]],
])('the user attribute %s with %p', (name, value, expected) => {
  setUserAttribute(name, value);
  expect(logged().map(([, ...call]) => call)).toEqual(expected);
});

test('a failing service is not noticed', () => {
  const failing = jest.spyOn(engagement.user, 'setAttribute').mockImplementation(() => {
    throw new Error('no service');
  });
  expect(() => setUserAttribute('City', 'Pune')).not.toThrow();
  expect(failing).toHaveBeenCalled();
  failing.mockRestore();
});

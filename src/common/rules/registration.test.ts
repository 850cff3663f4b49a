import {
  cleanRegistrationNumber,
  registrationNumberValidator,
  restructureRCNumber,
  validateRegistrationRCNumber,
} from './registration';

test.each([
  ['MH02AB3933', true],
  ['MH02A3933', true],
  ['DL3CAB1234', true],
  ['dl3cab1234', true],
  ['22BH1234AA', true],
  ['22BH1234a', true],
  ['22bh1234AA', false],
  ['NeW', true],
  ['MH02AB393', false],
  ['MH02AI3933', false],
  ['MH 02 AB 3933', false],
  ['', false],
  [undefined, false],
])('%s is a complete number: %s', (text, complete) => {
  expect(registrationNumberValidator(text)).toBe(complete);
});

test('every beginning of a number can still become one', () => {
  for (const number of ['MH02AB3933', 'MH02A3933', 'DL3CAB1234', '22BH1234AA']) {
    for (let length = 0; length <= number.length; length += 1) {
      expect([number.slice(0, length), validateRegistrationRCNumber(number.slice(0, length))]).toContain(true);
    }
    expect(validateRegistrationRCNumber(`${number}12`)).toBe(false);
  }
  for (const text of ['M2', 'mh', 'MH025', 'MH02I', '22A', '22BHA']) {
    expect([text, validateRegistrationRCNumber(text)]).toContain(false);
  }
});

test('numbers are shown in groups', () => {
  expect(restructureRCNumber('MH02AB3933')).toBe('MH 02 AB 3933');
  expect(restructureRCNumber('22BH1234AA')).toBe('22 BH 1234 AA');
  expect(restructureRCNumber('')).toBe('');
});

test.each([
  ['MH 02A', 'MH 02 A'],
  ['MH ', 'MH '],
  ['MH 02 AI', 'MH 02 A'],
  ['MH 02 AB 39334', 'MH 02 AB 3933'],
  ['no number at all', ''],
  ['i', ''],
])('an edit to "%s" leaves "%s"', (text, left) => {
  expect(cleanRegistrationNumber(text)).toBe(left);
});

test('a number is corrected in its middle', () => {
  const edits = ['MH 02 A 3933', 'MH 02  3933', 'MH 02 ? 3933', 'MH 02 C 3933', 'MH 02 CD 3933', 'MH 02 CD5 3933', ''];
  const texts: string[] = [];
  edits.reduce((before, edit) => {
    texts.push(cleanRegistrationNumber(edit, before));
    return texts.at(-1) ?? '';
  }, 'MH 02 AB 3933');
  expect(texts).toEqual([
    'MH 02 A 3933',
    'MH 02  3933',
    'MH 02  3933',
    'MH 02 C 3933',
    'MH 02 CD 3933',
    'MH 02 CD 3933',
    '',
  ]);
});

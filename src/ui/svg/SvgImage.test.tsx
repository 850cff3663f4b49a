import { act, render, screen } from '@testing-library/react-native';
import { ImageWithFallback } from '../ImageWithFallback';
import { nextTurn } from '../nextTurn';
import { SvgImage } from './SvgImage';
import { SvgPicture } from './SvgPicture';

const svg = '<svg viewBox="0 0 8 8"><path fill="#F00" d="M0 0h8v8H0z"/></svg>';
const reply = (body: string, status = 200) => ({ ok: status < 300, status, text: async () => body });

/** What the server answers, by address; an address without an answer can't be reached. */
let answers: Record<string, ReturnType<typeof reply>>;
const fetchMock = jest.fn(async (uri: string) => answers[uri] ?? Promise.reject(new Error('offline')));

beforeEach(() => {
  answers = {};
  fetchMock.mockClear();
  global.fetch = fetchMock as unknown as typeof fetch;
});

const drawn = () => screen.UNSAFE_queryByType(SvgPicture)?.props.markup;
const listeners = () => ({ onLoadingStart: jest.fn(), onLoadingEnd: jest.fn(), onError: jest.fn() });
/** Each attempt begins with the next turn. On a busy machine, a pause might be over before the second one. */
const settle = () =>
  act(async () => {
    for (let turn = 0; turn < 10; turn += 1) await nextTurn();
  });

test('draws a picture string as it stands, and an encoded one', () => {
  render(<SvgImage source={{ uri: `data:image/svg+xml;utf8,<?xml version="1.0"?>${svg}` }} />);
  expect(drawn()).toBe(svg);
  render(<SvgImage source={{ uri: `data:image/svg+xml,${encodeURIComponent(svg)}` }} />);
  expect(drawn()).toBe(svg);
  render(<SvgImage source={{ uri: `data:image/svg+xml;base64,${btoa(svg)}` }} />);
  expect(drawn()).toBe(svg);
});

test('fetches an address once for all', async () => {
  answers['/logo.svg'] = reply(svg);
  const calls = listeners();
  render(<SvgImage source={{ uri: '/logo.svg' }} {...calls} />);
  expect(drawn()).toBeUndefined();
  await settle();
  expect(drawn()).toBe(svg);
  expect(calls.onLoadingEnd).toHaveBeenCalledTimes(1);

  render(<SvgImage source={{ uri: '/logo.svg' }} />);
  expect(drawn()).toBe(svg);
  await settle();
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test.each([
  ['an error page', reply(`<html>${svg}</html>`, 503)],
  ['a page that is no picture', reply('<html>Sign in</html>')],
])('%s is a failure: tried twice, reported once, not kept', async (_, answer) => {
  const uri = `/${answer.status}.svg`;
  answers[uri] = answer;
  const calls = listeners();
  render(<SvgImage source={{ uri }} {...calls} />);
  await settle();
  expect(fetchMock).toHaveBeenCalledTimes(2);
  expect(calls.onLoadingStart).toHaveBeenCalledTimes(2);
  expect(calls.onError).toHaveBeenCalledTimes(1);
  expect(calls.onLoadingEnd).not.toHaveBeenCalled();

  answers[uri] = reply(svg);
  render(<SvgImage source={{ uri }} />);
  await settle();
  expect(drawn()).toBe(svg);
});

test('a new address has its own attempts, and a late reply to the old one is not drawn', async () => {
  answers['/new.svg'] = reply(svg);
  let answerLate = (_: ReturnType<typeof reply>) => {};
  fetchMock.mockImplementationOnce(() => new Promise((resolve) => (answerLate = resolve)));
  const calls = listeners();
  render(<SvgImage source={{ uri: '/old.svg' }} {...calls} />);
  await settle();
  screen.rerender(<SvgImage source={{ uri: '/new.svg' }} {...calls} />);
  await settle();
  await act(async () => answerLate(reply('<svg id="old"/>')));
  expect(drawn()).toBe(svg);
  expect(calls.onError).not.toHaveBeenCalled();
});

test('the fallback gives way to a picture that is there again', async () => {
  answers['/right.svg'] = reply(svg);
  const Fallback = jest.fn(() => null);
  render(<ImageWithFallback uri="/wrong.svg" Fallback={Fallback} />);
  expect(Fallback).not.toHaveBeenCalled();
  await settle();
  expect(Fallback).toHaveBeenCalled();
  screen.rerender(<ImageWithFallback uri="/right.svg" Fallback={Fallback} />);
  await settle();
  expect(drawn()).toBe(svg);
});

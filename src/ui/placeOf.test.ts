import { Dimensions, type ViewInstance } from 'react-native';
import { frame } from '@/platform/frame';
import { placeOf } from './placeOf';

const { window, screen } = { window: Dimensions.get('window'), screen: Dimensions.get('screen') };
afterEach(() => Dimensions.set({ window, screen }));

test.each([
  ['fills a window of twice its width', 2 * frame.width, 0],
  ['stands in the middle of a wider one', 2 * frame.width + 100, 50],
])('a view has the same place in the app when the app %s', async (_, width, side) => {
  Dimensions.set({ window: { ...window, width, height: 1100 }, screen });
  const view = { measureInWindow: (tell: (...place: number[]) => void) => tell(side + 20, 200, 60, 80) };
  await expect(placeOf(view as unknown as ViewInstance)).resolves.toEqual({ x: 10, y: 100, width: 30, height: 40 });
});

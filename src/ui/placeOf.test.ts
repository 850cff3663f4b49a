import { Dimensions, type ViewInstance } from 'react-native';
import { frame } from '@/platform/frame';
import { placeOf } from './placeOf';

test('a view has the same place in the app when the app is stretched over a wider window', async () => {
  const [window, screen] = [Dimensions.get('window'), Dimensions.get('screen')];
  const measured = (y: number) => ({ measureInWindow: (tell: (...place: number[]) => void) => tell(0, y, 10, 10) });
  Dimensions.set({ window: { ...window, width: 2 * frame.width }, screen });
  await expect(placeOf(measured(200) as unknown as ViewInstance)).resolves.toBe(100);
  Dimensions.set({ window, screen });
});

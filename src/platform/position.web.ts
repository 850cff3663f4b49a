import { phone } from './browserPhone';
import type { PositionModule } from './position';

export const position: PositionModule = {
  async current() {
    if (!phone.position) throw new Error('No position in time');
    return { ...phone.position };
  },
};

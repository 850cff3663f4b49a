import { widgetTap } from './browserPhone';
import type { Widgets } from './widgets';

export const widgets: Widgets = { onAction: widgetTap.on };

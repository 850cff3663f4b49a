import { rootRoutes } from '../src/app/rootRoutes';
import { homes } from '../src/navigation/homes';
import type { NestedParamLists } from '../src/navigation/routes';

/** The navigators that their features have built. Add yours: the sweep then opens each of its screens. */
const navigators: (keyof NestedParamLists)[] = ['Dashboard'];

/** What a screen, root or nested, gets from its callers, where it shows nothing or leaves at once without it. */
const params: Record<string, object | undefined> = {
  PdfViewer: { source: { uri: '/files/brochures/101.pdf' }, fileName: 'policy document' },
};

const nested = [...homes].filter(([, navigator]) => navigators.includes(navigator));

/** Every place that the sweep opens. */
export const places: { name: string; route: string; params?: object }[] = [
  ...Object.keys(rootRoutes).map((route) => ({ name: route, route, params: params[route] })),
  ...nested.map(([screen, route]) => ({
    name: `${route}/${screen}`,
    route,
    params: { screen, params: params[screen] },
  })),
  { name: 'Dashboard/WelviaWebView', route: 'Dashboard', params: { screen: 'WelviaWebView' } },
];

import { rootRoutes } from '../src/app/rootRoutes';

/** Root routes that leave at once when they are opened without these. */
const params: Record<string, object | undefined> = {
  PdfViewer: { source: { uri: '/files/brochures/101.pdf' }, fileName: 'policy document' },
};

const homeTabs = ['Portfolio', 'HotLeadsHome', 'WelviaWebView', 'AddPolicyHomeScreen'];

/**
 * Every place that the sweep opens: all root routes, and the screens inside them.
 * A feature adds its nested screens here, with the parameters that they get from their callers.
 */
export const places: { route: string; params?: object }[] = [
  ...Object.keys(rootRoutes).map((route) => ({ route, params: params[route] })),
  ...homeTabs.map((screen) => ({ route: 'Dashboard', params: { screen } })),
];

import { rootRoutes } from '../src/app/rootRoutes';

/**
 * Every place that the sweep opens: all root routes, and the screens inside them.
 * A feature adds its nested screens here, with the parameters that they get from their callers.
 */
export const places: { route: string; params?: object }[] = [...Object.keys(rootRoutes).map((route) => ({ route }))];

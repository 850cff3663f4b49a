import type { ComponentType } from 'react';

let Connected: ComponentType<object> | undefined;

/** The home is a feature of its own: `app` hands its tabs over at start. */
export const connectHomeTabs = (Tabs: ComponentType<object>) => {
  Connected = Tabs;
};

/** The home tabs, for a stack that has an instance of them beneath its screens. */
export const HomeTabs = (props: object) => Connected && <Connected {...props} />;

import type { MicroAppContext } from '@microapps/runtime';

const nothing = () => {};
const logger = { child: () => logger, debug: nothing, error: nothing, info: nothing, warn: nothing };

/** A host that gives a micro app the least. Lay over it what a test needs. */
export const microAppContext: MicroAppContext = {
  analyticsHandler: { handle: async () => {} },
  basePath: '',
  data: { features: [], tenant: 'orlith-commercial', themeKey: 'brevant' },
  environment: 'mock',
  language: 'en',
  logger,
  navigationHandler: { back: nothing, canNavigate: () => true, navigate: nothing },
  persistentStorageAdapter: { getItem: async () => undefined, removeItem: async () => {}, setItem: async () => {} },
  screenOptions: {},
  screenOptionsLanding: {},
};

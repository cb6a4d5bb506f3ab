import type { SandboxFeature } from '../backend/feature';

export const remoteConfig: SandboxFeature = {
  // Empty, so the app runs on its defaults; a test serves other values through a fault with status 200.
  routes: (app) => app.get('/remote-config', (c) => c.json({})),
};

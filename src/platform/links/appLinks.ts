import { settings } from '../settings';

/** The links that the system hands to this app. The native projects are generated from this too. */
export const appLinks = {
  scheme: 'tavrin',
  hosts: ['www', 'links'].map((host) => `${host}.${settings.commercialDomain}`),
};

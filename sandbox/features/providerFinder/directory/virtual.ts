/*
 * Lists the providers reached online or by mail and fills each row out to a full
 * DirectoryProvider, with an in-network status and one office that has a phone but no street, town
 * or coordinates.
 */
import { ProviderFinder } from '@core/models';

import type { DirectoryProvider } from './types';

const { NetworkStatusCodes, PFDisclaimer } = ProviderFinder;

type Virtual = Pick<DirectoryProvider, 'callToAction' | 'gender' | 'kind' | 'lead' | 'name' | 'onlineUrl'>;

/**
 * A row's place in the list gives its number, ids and phone: the second gets PR90001 and 9001. Add
 * new rows at the end, or the ones behind shift to other ids.
 */
const rows: Virtual[] = [
  { callToAction: { internalRedirectId: 'virtual-care' }, kind: 'urgentCare', name: 'Pellora Online Urgent Care' },
  {
    callToAction: { consentId: PFDisclaimer.HEADWAY.toUpperCase(), ssoKey: 'HEADWAY' },
    gender: 'Female',
    kind: 'counselor',
    name: 'Ingrid Solberg',
  },
  { callToAction: { ssoKey: 'PVO_YWP' }, gender: 'Male', kind: 'family', name: 'Desmond Achebe' },
  {
    callToAction: { virtualCareUrl: 'https://www.pellora.example/skin' },
    kind: 'group',
    lead: 'dermatology',
    name: 'Pellora Online Dermatology',
  },
  { kind: 'group', lead: 'family', name: 'Bright Hours Family Care', onlineUrl: 'https://www.brighthours.example' },
  { kind: 'mailPharmacy', name: 'Tavrin Home Delivery Pharmacy', onlineUrl: 'https://delivery.tavrin.example' },
];

/** They have no address to go to, and are the same in every town. */
export const virtualProviders: DirectoryProvider[] = rows.map((row, index) => ({
  ...row,
  id: `PR9000${index}`,
  network: NetworkStatusCodes.TP_INNETWORK,
  number: 9000 + index,
  offices: [{ id: `A9000${index}`, phone: `80055590${10 + index}` }],
}));

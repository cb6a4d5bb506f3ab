import type { DateTime } from 'luxon';

import { capitalize } from '@core/format';
import { type Language, localeOf, ProviderFinder } from '@core/models';

import type { Provider, VisitReason } from '../services/types';
import type { Booking } from '../services/wire';
import type { ProviderFinderState } from '../state';
import { VISIT_REASON_ID } from './bookingAnswers';

const { NetworkStatusCodes } = ProviderFinder;

/** Of the visit as it was booked. */
const getReasonCoding = ({ item }: Booking) =>
  item.find(({ linkId }) => linkId === VISIT_REASON_ID)?.answer?.[0]?.valueCoding;

export const getVisitReason = (booking: Booking) => getReasonCoding(booking)?.display;

export function extractVisitReasonsFromBooking(booking: Booking): VisitReason[] {
  const { code, display } = getReasonCoding(booking) ?? {};
  return code && display ? [{ code, display, initialSelected: true }] : [];
}

export const getSpecialty = ({ specialty }: Pick<Provider, 'specialty'>) =>
  specialty?.taxonomies?.map(({ name }) => name).join(', ');

/** Who comes to the visits that are listed for a member. What an appointment says of it has no known form. */
export function getPatient({ memberContext, members }: ProviderFinderState, mbrUid: string) {
  const { firstName = '', lastName = '' } = members[mbrUid] ?? memberContext.profile ?? {};
  return { firstName, lastName, userId: mbrUid };
}

const OUT_OF_NETWORK: string[] = [NetworkStatusCodes.NOT_INNTWK_ASOF, NetworkStatusCodes.TP_OUTNETWORK];

/** Unknown of the provider of a booked visit. */
export const isOutOfNetwork = ({ inNetwork, networkStatus }: Partial<Pick<Provider, 'inNetwork' | 'networkStatus'>>) =>
  networkStatus?.status
    ? OUT_OF_NETWORK.includes(networkStatus.status)
    : inNetwork === undefined
      ? undefined
      : !inNetwork;

/** Writes a visit's time as the phone's clock shows it. The patterns of the texts are Luxon's. */
export function formatVisitTime(start: DateTime | undefined, pattern: string, language: Language): string {
  if (!start?.isValid) return '';
  const text = start.setLocale(localeOf(language)).toFormat(pattern);
  return capitalize(text);
}

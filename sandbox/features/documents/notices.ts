/*
 * Lists the notices about decisions on care and prints one as a PDF. A fixed table supplies them,
 * and a person sees those that fall within their cover and name a provider from their own claims.
 * The PDF is found through that same filtered list, so a notice that is not listed for someone
 * cannot be opened by them either. Nothing is remembered here, and the dates follow the clock.
 */
import { formatDate } from '@core/format';
import { Documents } from '@core/models';
import { DocumentTypeDTO as Type, type MemberNoticeDTO } from '@sdks/documents/services/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { dayFromNow } from '../../clock';
import { pdfResponse } from '../../files';
import { fullName, wasCovered } from '../../members';
import { claimsOf } from '../claims/claimRecords';
import { howToAppeal } from '../claims/letters';
import type { Text } from '../claims/visits';

/** The members’ messages tell of it too. */
export const MRI_APPROVAL = 'UM48201937';

/** What each letter says, of the provider with whom it is concerned. */
const DECISIONS: Partial<Record<string, (provider: string) => Text>> = {
  // Each entry returns a pair, English first and Spanish second, which getNoticePdf spreads into
  // say. Swapping the two would swap the languages.
  [Type.APPEAL_APPROVAL]: (provider) => [
    `We have approved your appeal. Your plan covers the care at ${provider}.`,
    `Aprobamos su apelación. Su plan cubre la atención en ${provider}.`,
  ],
  [Type.COMPLAINT_RESOLUTION]: (provider) => [
    `We have looked into your complaint about ${provider} and settled it with them.`,
    `Revisamos su queja sobre ${provider} y la resolvimos con ellos.`,
  ],
  [Type.INFORMATION_REQUESTED]: (provider) => [
    `We have asked ${provider} for more information, and decide once we have it.`,
    `Pedimos más información a ${provider} y decidiremos cuando la recibamos.`,
  ],
  [Type.SERVICE_APPROVAL]: (provider) => [
    `We have approved the care that ${provider} asked for, from today on.`,
    `Aprobamos la atención que solicitó ${provider}, a partir de hoy.`,
  ],
  [Type.SERVICE_DENIAL]: (provider) => [
    `We have not approved the care that ${provider} asked for.`,
    `No aprobamos la atención que solicitó ${provider}.`,
  ],
};

/**
 * Provider names have to match those in the claims apart from case and a leading title, or the
 * notice is shown to nobody.
 */
const NOTICES: [daysAgo: number, type: Type, referenceNumber: string, provider: string][] = [
  [1, Type.SERVICE_APPROVAL, MRI_APPROVAL, 'Summit Imaging Center'],
  [58, Type.APPEAL_APPROVAL, 'AP77310462', 'Trailhead Physical Therapy'],
  [124, Type.SERVICE_DENIAL, 'UM47655120', 'Trailhead Physical Therapy'],
  [260, Type.INFORMATION_REQUESTED, 'UM46098871', 'Dr. Priya Raman'],
  [430, Type.COMPLAINT_RESOLUTION, 'CP30544209', 'Alder Family Medicine'],
];

/**
 * Asks for no more than the account and the person, so a caller without a full Call can use it as
 * well.
 */
export function getNotices(call: Pick<Call, 'account' | 'person'>): MemberNoticeDTO[] {
  // Claims can hold missing names, hence the optional call. The resulting undefined in the set
  // matches no notice, as those all name a provider.
  const providers = new Set(claimsOf(call).flatMap(({ provider }) => provider.map((name) => name?.toLowerCase())));
  // Drops the title and the case before comparing: "Summit Imaging Center" is looked up as "summit
  // imaging center".
  const isKnown = (name: string) => providers.has(name.replace('Dr. ', '').toLowerCase());
  // The source depends on age: the notice of 260 days ago comes from ONDEMAND and the one of 430
  // days ago from VESSIM, as the limit is 365 days.
  return NOTICES.filter(([daysAgo, , , provider]) => wasCovered(call.account, daysAgo) && isKnown(provider)).map(
    ([daysAgo, documentType, referenceNumber, serviceProvider]) => ({
      date: dayFromNow(-daysAgo),
      documentType,
      id: `notice-${referenceNumber}`,
      referenceNumber,
      serviceProvider,
      source: daysAgo > 365 ? Documents.Repository.VESSIM : Documents.Repository.ONDEMAND,
    }),
  );
}

export function getNoticePdf(call: Call): Promise<Response> {
  const { fileIdentifier, source } = call.params;
  // Id and source must both match, so AP77310462 is found with ONDEMAND and gives a 404 with
  // VESSIM.
  const notice = getNotices(call).find((each) => each.id === fileIdentifier && each.source === source);
  if (!notice) throw new HttpError(404, 'No such notice.');
  // The table is partial, so a type without an entry gives undefined, and the PDF then leaves out
  // the sentence about the decision and keeps its other lines.
  const decision = DECISIONS[notice.documentType];
  return pdfResponse({
    title: `${call.say('Notice of Action', 'Aviso de acción')} ${notice.referenceNumber}`,
    lines: [
      formatDate(notice.date),
      fullName(call.person),
      ...(decision ? [call.say(...decision(notice.serviceProvider))] : []),
      ...howToAppeal(notice.date, call),
    ],
  });
}

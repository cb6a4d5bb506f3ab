import { Documents } from '@core/models';
import { DocumentTypeDTO as Type, type MemberNoticeDTO } from '@sdks/documents/services/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { dayFromNow } from '../../clock';
import { pdfResponse } from '../../files';
import { fullName, wasCovered } from '../../members';
import { claimsOf } from '../claims/claimRecords';

/** The members’ messages tell of it too. */
export const MRI_APPROVAL = 'UM48201937';

const NOTICES: [daysAgo: number, type: Type, referenceNumber: string, provider: string][] = [
  [1, Type.SERVICE_APPROVAL, MRI_APPROVAL, 'Summit Imaging Center'],
  [58, Type.APPEAL_APPROVAL, 'AP77310462', 'Trailhead Physical Therapy'],
  [124, Type.SERVICE_DENIAL, 'UM47655120', 'Trailhead Physical Therapy'],
  [260, Type.INFORMATION_REQUESTED, 'UM46098871', 'Dr. Priya Raman'],
  [430, Type.COMPLAINT_RESOLUTION, 'CP30544209', 'Alder Family Medicine'],
];

export function getNotices(call: Pick<Call, 'account' | 'person'>): MemberNoticeDTO[] {
  const providers = new Set(claimsOf(call).flatMap(({ provider }) => provider.map((name) => name?.toLowerCase())));
  const isKnown = (name: string) => providers.has(name.replace('Dr. ', '').toLowerCase());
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
  const notice = getNotices(call).find((each) => each.id === fileIdentifier && each.source === source);
  if (!notice) throw new HttpError(404, 'No such notice.');
  return pdfResponse({
    title: `${call.say('Notice of Action', 'Aviso de acción')} ${notice.referenceNumber}`,
    lines: [
      notice.date,
      fullName(call.person),
      call.say(
        `We have reviewed the request from ${notice.serviceProvider}.`,
        `Hemos revisado la solicitud de ${notice.serviceProvider}.`,
      ),
      call.say(
        'If you disagree, you can appeal within 60 days.',
        'Si no está de acuerdo, puede apelar en un plazo de 60 días.',
      ),
    ],
  });
}

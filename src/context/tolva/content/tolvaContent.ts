import { inBothLanguages } from '@core/content';
import { Business } from '@core/models';
import { RENEWALS_CONTENT_KEY } from '@sdks/renewals/contract';

import { domains } from '../../shared/appConfig/domains';
import { type ContentOverrideTree, onlyFor } from '../../shared/content/mergeContentOverrides';
import { pages } from '../sites';
import { tolvaAbout } from './about';
import { benefitsStatic, dentalBenefits, transportationBenefits, visionBenefits } from './benefits';
import { planDocumentsContent } from './planDocuments';
import { renewals } from './renewals';

/** Fills every page of the line, so that a state only says what differs. */
export const tolvaContent: ContentOverrideTree = inBothLanguages((t) => {
  const page = pages(domains.brevant, t, '/medicaid');
  const aboutUs = tolvaAbout(t);
  return onlyFor(Business.TOLVA, {
    app: { aboutUs },
    benefits: benefitsStatic({
      dental: dentalBenefits(t, 'families'),
      planDocuments: planDocumentsContent(t, page('/member-handbook')),
      planLink: page('/benefits'),
      transportation: transportationBenefits(t, '844-555-0140'),
      vision: visionBenefits(t, 'families'),
    }),
    coldState: { aboutUs },
    renewals: { [RENEWALS_CONTENT_KEY]: renewals(t, page('/renew')) },
  });
});

/*
 * Provides sample endpoint answers for the health pass, checked against the endpoint types. One
 * group applies to both variants and the other two hold what differs between them, mainly the
 * shape of the upload answer: one entry per side, or a single message.
 */
import { BLANK_PNG, mocksOf } from '@core/service';

import type { healthPassEndpoints } from '../services/endpoints';
import type { VaccineCardWire } from '../services/wire';

/**
 * The third dose has a null manufacturer and no lot number, so screens also meet incomplete
 * claims. The card carries no photos.
 */
export const mockVaccineCard: VaccineCardWire = {
  cardType: 'C19',
  claimsReported: {
    doses: [
      {
        date: '2021-04-09',
        dose: 1,
        lotNumber: 'KV2041',
        manufacturer: 'Corvane',
        provider: 'Juniper Street Pharmacy',
      },
      {
        date: '2021-05-07',
        dose: 2,
        lotNumber: 'KV2188',
        manufacturer: 'Corvane',
        provider: 'Juniper Street Pharmacy',
      },
      { date: '2023-10-14', dose: 3, manufacturer: null, provider: 'Alder Family Medicine' },
    ],
    verified: 'CORRECT',
  },
};

/**
 * Shared by the front and the back, so an edit here changes both answers.
 */
const accepted = { message: 'Stored', upload: true };

/**
 * The empty allowedMembers list stands for an account with no other viewable members.
 */
export const healthPassMocks = mocksOf<typeof healthPassEndpoints>({
  both: {
    CONFIRM_HEALTH_PASS_IMAGE_UPLOAD: { data: { selfReportHealthPass: true } },
    GET_COVID_19_HEALTH_PASS: { data: { healthPasses: { vaccineCards: [mockVaccineCard] } } },
    GET_HEALTH_PASS_VIEWABLE_MEMBERS: { allowedMembers: [] },
    TOGGLE_DETAIL_VISIBILITY: { data: { verifyHealthPass: true } },
  },
  commercial: { UPLOAD_HEALTH_PASS_IMAGE: { back: accepted, front: accepted } },
  tolva: {
    GET_HEALTH_PASS_IMAGE: { imageUrl: BLANK_PNG },
    UPLOAD_HEALTH_PASS_IMAGE: { message: 'The photo was stored' },
  },
});

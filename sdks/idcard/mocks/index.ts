/*
 * Canned answers for the ID card endpoints, split into those for both services, for the commercial
 * one and for Tolva. The type argument ties the table to `idCardEndpoints`, and the shared
 * `holder` keeps name and `mbrUid` the same wherever a member appears.
 */
import { BLANK_PNG, mocksOf } from '@core/service';

import type { idCardEndpoints } from '../services/endpoints';
import type { TransientRecord } from '../services/wire';

const holder = { firstName: 'Maria', lastName: 'Alvarez', mbrUid: 'c1001' };
const accepted = { status: 'ACCEPTED' };

/**
 * The coverage types mix two usual names with 'UNKNOWN' and an entry without a name, so that
 * readers of the record meet those cases too. `satisfies` checks the shape but keeps the inferred
 * type, with just the fields given here.
 */
export const mockTransientRecord = {
  ...holder,
  cardId: 'QVA482910357',
  coverage: [
    {
      coverageTypeCd: [{ name: 'Medical' }, { name: 'UNKNOWN' }, {}, { name: 'Dental' }],
      prodCd: 'Choice PPO 1500',
      rxDetails: [{ rxBin: '020471', rxGrp: 'RX2210', rxPcn: 'TVR' }],
    },
  ],
  effectiveDate: '2025-01-01',
  groupId: 'G20418',
} satisfies TransientRecord;

export const idCardMocks = mocksOf<typeof idCardEndpoints>({
  both: {
    CREATE_GOOGLE_WALLET_PASS: { token: 'signed-pass' },
    EMAIL_ID_CARD: accepted,
    GET_APPLE_WALLET_PASS: { url: 'https://passes.example.com/id-card.pkpass' },
    MAIL_ID_CARD: accepted,
  },
  commercial: {
    EMAIL_ID_CARD_V2: accepted,
    EMAIL_UNAVAILABLE_ID_CARD: accepted,
    FAX_ID_CARD: accepted,
    FAX_ID_CARD_V2: accepted,
    GET_ID_CARD_DATA: mockTransientRecord,
    GET_ID_CARD_IMAGES: { back: BLANK_PNG, front: BLANK_PNG },
    GET_TRANSIENT_ID_CARDS: { transientIdCards: [{ cardId: 'temporary', files: BLANK_PNG, mbrUid: holder.mbrUid }] },
    LIST_ID_CARDS: {
      contracts: [{ member: [{ ...holder, idCards: [{ effectiveDate: '2025-01-01', idCardUid: 'medical' }] }] }],
    },
  },
  tolva: { GET_ID_CARDS: { back: BLANK_PNG, front: BLANK_PNG } },
});

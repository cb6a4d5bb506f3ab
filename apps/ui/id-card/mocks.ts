import type { ProcedureMocks } from '@microapps/runtime';
import { CoverageType, PatientIdentifierType } from '@models/lib/common';
import {
  CardInfoIdentifierType,
  CoverageClassType,
  HealthIdentificationCardStatus,
  IdCardIdentifierType,
  IdCardType,
} from '@models/lib/idcard';
import type { idcardProcedures } from '@models/lib/procedures';

/** One card without pictures, for the developers' mock mode. */
export const idCardMocks: ProcedureMocks<typeof idcardProcedures> = {
  'idcard.v1.idCards': {
    patient: [
      {
        birthDate: '1985-04-12',
        identifier: [{ type: PatientIdentifierType.EncryptedMemberId, value: 'mock' }],
        name: { family: 'Alvarez', given: ['Maria'] },
        subscriber: true,
        healthIdentificationCard: [
          {
            cardInfo: {
              coverage: { class: [{ type: CoverageClassType.Plan, value: 'Choice PPO' }], type: CoverageType.Medical },
              identifier: [{ type: CardInfoIdentifierType.HealthcareId, value: 'QVA4829' }],
            },
            cardType: IdCardType.TRANSIENT,
            identifier: { type: IdCardIdentifierType.IdCardTransientId, value: 'mock-card' },
            status: HealthIdentificationCardStatus.Active,
          },
        ],
      },
    ],
  },
};

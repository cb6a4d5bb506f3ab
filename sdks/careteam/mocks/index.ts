/*
 * Supplies sample answers, grouped by line and keyed by endpoint name, in the wire shape that the
 * adapters take as input.
 */
import { mocksOf } from '@core/service';

import type { careTeamEndpoints } from '../services/endpoints';

/**
 * Both writes answer `undefined`, as the service drops their result. One coordinator is 'Yes' and
 * one 'No', so both subtitles of the landing screen appear; the second has no email, and so no
 * email row.
 */
export const careTeamMocks = mocksOf<typeof careTeamEndpoints>({
  commercial: {
    ADD_CARE_TEAM_PROVIDER: undefined,
    GET_CARE_TEAM: {
      careTeam: [],
      pcp: {
        hasPCPFeature: true,
        providers: [
          {
            memberType: 'provider',
            phone: { number: '800-555-0161' },
            providerDisplayNm: 'Priya Raman',
            providerId: 'PR100001',
          },
        ],
      },
    },
    UPDATE_CARE_TEAM_PROVIDER: undefined,
  },
  tolva: {
    GET_CARE_COORDINATOR: {
      careCoordinator: [
        {
          email: 'rosa.delgado@example.com',
          firstName: 'Rosa',
          isPrimary: 'Yes',
          lastName: 'Delgado',
          phone1: '5125550140',
        },
        { firstName: 'Andre', isPrimary: 'No', lastName: 'Whitman', phone1: '5125550141' },
      ],
    },
  },
});

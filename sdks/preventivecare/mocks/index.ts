import { DateTime } from 'luxon';

import { PreventiveCareGuide } from '@core/models';
import { mocksOf } from '@core/service';

import type { preventiveCareEndpoints } from '../services/endpoints';
import type { CareTeamsResponse, PreventiveCareDTO } from '../services/wire';

const { NextServiceStatus, ServiceCode, ServiceStatusCode } = PreventiveCareGuide;

const doctor = { firstName: 'Anita', lastName: 'Rao' };
const dentist = { firstName: 'Owen', lastName: 'Delgado' };

const day = (daysFromNow: number) => DateTime.now().plus({ days: daysFromNow }).toISODate();

export const demoPreventiveCares = (): PreventiveCareDTO[] => [
  {
    code: ServiceCode.WELLNESS,
    nextServiceDate: day(290),
    nextServiceStatus: NextServiceStatus.UPCOMING,
    recentServices: [-75, -445, -820].map((days) => ({ date: day(days), practitioner: doctor })),
    serviceStatusCode: ServiceStatusCode.DONE,
  },
  {
    code: ServiceCode.FLU,
    nextServiceDate: day(-20),
    nextServiceStatus: NextServiceStatus.DUE,
    recentServices: [{ date: day(-385) }],
    serviceStatusCode: ServiceStatusCode.MARK_AS_DONE,
  },
  {
    code: ServiceCode.DENTAL,
    recentServices: [{ date: day(-370), practitioner: dentist }],
    serviceStatusCode: ServiceStatusCode.PENDING,
  },
];

export const careTeams: CareTeamsResponse = {
  data: { careTeams: [{ ...doctor, id: 'provider-1', npi: '1900000100' }] },
};

export const preventiveCareMocks = mocksOf<typeof preventiveCareEndpoints>({
  both: {
    GET_PREVENTIVE_CARES: () => ({ data: { preventiveCares: demoPreventiveCares() } }),
    GET_PREVENTIVE_CARE_CARE_PROVIDERS: careTeams,
    UPDATE_PREVENTIVE_CARE_MARK_AS_DONE: { data: { markPreventiveCareAsDone: 'success' } },
  },
});

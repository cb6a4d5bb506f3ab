import { DateTime } from 'luxon';

import { BLANK_PDF, mockPdf, mocksOf } from '@core/service';

import type { myHealthRecordsEndpoints } from '../services/endpoints';
import type { LabReportWire, ObservationWire, PractitionerWire } from '../services/wire';

const daysAgo = (days: number) => DateTime.now().minus({ days }).toISODate();

export const mockPractitioner: PractitionerWire = {
  address: [{ city: 'Sacramento', line: '1200 Alder Street', state: 'CA', zip: '95814' }],
  fax: [{ number: '916.555.0181' }],
  name: 'Priya Raman',
  phone: [{ number: '9165550171' }],
  specialty: 'Family Medicine',
};

export const mockObservation: ObservationWire = {
  code: '4548-4',
  favorite: false,
  id: 'observation-1',
  interpretation: 'H',
  name: 'Hemoglobin A1c',
  notes: null,
  range: { high: '5.6', low: '4', text: '4.0-5.6 %' },
  unit: '%',
  value: '6.1',
};

export const mockLabReport: LabReportWire = {
  date: daysAgo(9),
  id: 'report-1',
  name: 'Hemoglobin A1c',
  observations: [mockObservation],
  service: { authoredOn: daysAgo(10), requester: mockPractitioner },
};

const condition = {
  category: 'Chronic',
  code: 'E78.5',
  date: daysAgo(12),
  id: 'condition-1',
  name: 'High cholesterol',
};

export const myHealthRecordsMocks = mocksOf<typeof myHealthRecordsEndpoints>({
  both: {
    DELETE_MHR_PREFERENCES: { data: {} },
    GET_DIAGNOSTIC_REPORTS: { data: { diagnosticReports: { entries: [mockLabReport] } } },
    GET_HEALTH_RECORDS: mockPdf,
    GET_HISTORICAL_OBSERVATIONS: { data: { observations: { entries: [{ ...mockObservation, date: daysAgo(9) }] } } },
    GET_IMMUNIZATIONS: {
      data: { immunizations: { entries: [{ code: '140', name: 'Influenza vaccine', occuranceDate: daysAgo(70) }] } },
    },
    GET_MHR_MEDICATIONS: {
      data: {
        medicationDispenses: {
          entries: [
            {
              code: '90001040501',
              daysSupply: '30',
              name: 'Atorvastatin 20 mg tablet',
              preparedOn: daysAgo(9),
              prescriber: mockPractitioner,
              quantity: '30',
              whenHandedOver: daysAgo(8),
            },
          ],
        },
      },
    },
    GET_MHR_PREFERENCES: { data: { preferences: { labs: [] } } },
    GET_MHR_VIEWABLE_MEMBERS: { allowedMembers: [] },
    GET_MY_FHR_REPORTS: btoa(BLANK_PDF),
    GET_VIRTUAL_VISITS: { data: { encounters: { entries: [] } } },
    UPDATE_MHR_PREFERENCES: { data: {} },
  },
  commercial: {
    GET_MEDICAL_CONDITIONS: { data: { conditions: { entries: [{ ...condition, prescriber: mockPractitioner }] } } },
  },
  tolva: {
    GET_MEDICAL_CONDITIONS: {
      data: { conditions: { entries: [{ ...condition, claim: { practitioner: mockPractitioner } }] } },
    },
  },
});

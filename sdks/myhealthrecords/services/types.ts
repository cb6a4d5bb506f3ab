import type { DateTime } from 'luxon';

import type { ServiceContext } from '@core/service';

import type { MyHealthRecordsContent } from '../content';

export type MyHealthRecordsServiceContext = Pick<
  ServiceContext<MyHealthRecordsContent>,
  'content' | 'serviceProvider' | 'state'
>;

export interface PageRequest {
  mcid: string;
  page: string;
}

export interface RecordsPage<TItem> {
  items: TItem[];
  /** Absent on the last page. */
  paginationToken?: string;
}

export interface MhrAddress {
  city?: string;
  state?: string;
  streetAddress1?: string;
  zipCode?: string;
}

export interface Practitioner {
  address?: MhrAddress;
  fax?: string;
  name: string;
  phone?: string;
  specialty: string;
}

export interface MedicalCondition {
  category?: string;
  code?: string;
  /** MM/DD/YYYY, or empty. */
  date: string;
  id: string;
  name: string;
  practitioner?: Practitioner;
}

export interface MedicationDispense {
  code?: string;
  handedOverOn: DateTime;
  name: string;
  preparedOn: DateTime;
  prescriber?: Practitioner;
  /** In days and units; each is absent when the back end sent no number. */
  supply: { duration?: number; quantity?: number };
}

export interface Immunization {
  code?: string;
  name: string;
  /** MM/DD/YYYY, or empty. */
  occurenceDate: string;
  status: 'completed';
}

export interface ObservationRange {
  max: number;
  min: number;
}

/** One measured value of a lab test. */
export interface Observation {
  /** Names the test, and with it a favorite. */
  code: string;
  favorite?: boolean;
  interpretation?: string;
  /** Of what is normal. Some tests have only one. */
  limits: Partial<ObservationRange>;
  name: string;
  notes?: string;
  observationId?: string;
  /** The normal range, where it has both limits. */
  range?: ObservationRange;
  /** The normal range in the laboratory's words. */
  text?: string;
  unit?: string;
  /** Text that is no single number, such as "1:160", stays text. */
  value: number | string | null;
}

export interface LabReport {
  id: string;
  name: string;
  observations?: Observation[];
  observedOn: DateTime;
  reportedOn?: DateTime;
  requester?: Practitioner;
}

export interface HistoricalObservation {
  date: DateTime;
  observation: Observation;
  requester: { name: string; phone?: string };
}

/** A lab test that the member has marked as a favorite. */
export interface LabPreference {
  code: string;
  name: string;
}

interface PersonName {
  firstName?: string;
  lastName?: string;
}

export interface PastVisit {
  additionalDetails?: string;
  date: DateTime;
  diagnoses: string[];
  id: string;
  location?: string;
  patientInfo: PersonName;
  prescriptions: { dosages: { unit?: string; value?: string }[]; name: string; prescribedOn?: string }[];
  providerInfo: PersonName;
  status?: string;
  visitReason: string;
}

/** Someone whose records the signed-in member may see. */
export interface MhrMember {
  /** MM/DD/YYYY, or empty. */
  dateOfBirth: string;
  firstName: string;
  lastName: string;
  userId: string;
}

export enum CategoryType {
  CONDITIONS = 'CONDITIONS',
  IMMUNIZATIONS = 'IMMUNIZATIONS',
  LABRESULTS = 'LABRESULTS',
  MEDICATIONS = 'MEDICATIONS',
}

export interface HealthRecordsDownloadRequest {
  category: { categoryType: CategoryType; isChecked: boolean }[];
  end?: DateTime;
  /** In months up to yesterday. Without it `start` and `end` count. */
  range?: number;
  start?: DateTime;
  userId: string;
}

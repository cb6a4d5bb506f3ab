import type { GraphQLResponse } from '@core/service';

import type { CategoryType } from './types';

type Optional<T> = T | null;
type OptionalFields<T> = { [K in keyof T]?: Optional<T[K]> };

/** One page of a list, under the name of the document's root field. */
type PageResponse<TField extends string, TEntry> = GraphQLResponse<{
  [K in TField]?: Optional<{ entries?: Optional<TEntry[]>; meta?: Optional<{ next?: Optional<string> }> }>;
}>;

export type PractitionerWire = OptionalFields<{
  address: OptionalFields<Record<'city' | 'line' | 'state' | 'zip', string>>[];
  fax: { number?: Optional<string> }[];
  name: string;
  phone: { number?: Optional<string> }[];
  specialty: string;
}>;

export interface ConditionWire extends OptionalFields<Record<'category' | 'code' | 'date' | 'id', string>> {
  /** On the Tolva line. */
  claim?: Optional<{ practitioner?: Optional<PractitionerWire> }>;
  name: string;
  /** On the commercial line. */
  prescriber?: Optional<PractitionerWire>;
}

export interface MedicationWire extends OptionalFields<
  Record<'code' | 'daysSupply' | 'preparedOn' | 'quantity' | 'whenHandedOver', string>
> {
  name: string;
  prescriber?: Optional<PractitionerWire>;
}

export interface ImmunizationWire {
  code?: Optional<string>;
  name: string;
  occuranceDate?: Optional<string>;
}

export interface ObservationWire extends OptionalFields<
  Record<'id' | 'interpretation' | 'notes' | 'unit' | 'value', string>
> {
  code: string;
  favorite?: Optional<boolean>;
  name: string;
  range?: Optional<OptionalFields<Record<'high' | 'low' | 'text', string>>>;
}

export type ServiceWire = OptionalFields<{ authoredOn: string; requester: PractitionerWire }>;

export interface LabReportWire {
  date?: Optional<string>;
  id: string;
  name: string;
  observations?: Optional<Optional<ObservationWire>[]>;
  service?: Optional<ServiceWire>;
}

export interface HistoricalObservationWire extends ObservationWire {
  date?: Optional<string>;
  diagnosticReport?: Optional<{ service?: Optional<ServiceWire> }>;
}

type NameWire = OptionalFields<Record<'firstName' | 'lastName', string>>;

export interface EncounterWire extends OptionalFields<{
  additionalNotes: string;
  diagnosis: { name: string }[];
  location: string;
  patient: NameWire;
  period: { end?: Optional<string>; start?: Optional<string> };
  prescriptions: {
    authoredOn?: Optional<string>;
    dose?: Optional<OptionalFields<Record<'unit' | 'value', string>>[]>;
    name: string;
  }[];
  provider: NameWire;
  status: string;
}> {
  id: string;
}

export type ConditionsResponse = PageResponse<'conditions', ConditionWire>;
export type MedicationsResponse = PageResponse<'medicationDispenses', MedicationWire>;
export type ImmunizationsResponse = PageResponse<'immunizations', ImmunizationWire>;
export type DiagnosticReportsResponse = PageResponse<'diagnosticReports', LabReportWire>;
export type HistoricalObservationsResponse = PageResponse<'observations', HistoricalObservationWire>;
export type EncountersResponse = PageResponse<'encounters', EncounterWire>;
export type PreferencesResponse = GraphQLResponse<{
  preferences?: Optional<{ labs?: Optional<{ code: string; name: string }[]> }>;
}>;
export type PreferenceChangeResponse = GraphQLResponse<unknown> | undefined;

export interface DownloadRequestWire {
  include: CategoryType[];
  mcid: string;
  /** As "yyyy-MM-dd", or empty. */
  period: { end: string; start: string };
}

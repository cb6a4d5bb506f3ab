/*
 * Describes the event behind a supplemental claim, from its service type down to details of a
 * pregnancy. The service type is the one required part, so { serviceType: { text: 'Critical
 * Illness' } } is complete. Details are not tied to the service type, so a pregnancy may lack its
 * details. The recording time needs a zone, as in '2024-05-01T09:30:00Z'.
 */
import { z } from 'zod';

import { DatePeriodSchema } from '../common/period';

/**
 * The values contain spaces and are what the data must hold. 'Vaginal' matches its name in code,
 * the other two do not.
 */
export enum DeliveryType {
  ElectiveCesareanSection = 'Elective Cesarean Section',
  UnplannedCesareanSection = 'Unplanned Cesarean Section',
  Vaginal = 'Vaginal',
}

export enum EncounterInstanceType {
  FirstTime = 'First Time',
  FollowUp = 'Follow Up',
}

/**
 * Data must hold 'Critical Illness' with its space. The name in code, CriticalIllness, is refused.
 */
export enum EncounterServiceType {
  Accidental = 'Accidental',
  CriticalIllness = 'Critical Illness',
  OtherHospital = 'Other Hospital',
  Pregnancy = 'Pregnancy',
}

export const EncounterReasonSchema = z.object({ use: z.string().describe('Reason use') });

/**
 * May be left out as a whole, but once present it needs all four answers. False is an answer, a
 * missing key is not.
 */
export const PregnancyDetailsSchema = z.object({
  hasBeenPregnantBefore: z.boolean().describe('Has the patient been pregnant before'),
  hasPregnancyComplications: z.boolean().describe('Any pregnancy complications'),
  expectedTypeOfDelivery: z.enum(DeliveryType).describe('Expected type of delivery'),
  firstDayOfLastPeriod: z.iso.date().describe('First day of last period (MM/DD/YYYY)'),
});

/**
 * The instance type becomes required as soon as this object is present, even if the rest is empty.
 */
export const EncounterAdditionalInfoSchema = z.object({
  pregnancy: PregnancyDetailsSchema.optional().describe('Pregnancy details'),
  hasPreviousSimilarCondition: z.boolean().optional().describe('Has previous similar condition'),
  anyLawFirmInvestigated: z.boolean().optional().describe('Is any law firm investigated'),
  instanceType: z.enum(EncounterInstanceType).describe('Instance type (FIRST_TIME or FOLLOWUP)'),
  natureOfStay: z.string().optional().describe('Nature of stay'),
});

export const EncounterServiceTypeTextSchema = z.object({
  text: z.enum(EncounterServiceType).describe('Service type text (CriticalIllness, Pregnancy, etc.)'),
});

/** The stay, illness or treatment behind a supplemental claim. */
export const EncounterSchema = z.object({
  reason: z.array(EncounterReasonSchema).optional().describe('List of reasons'),
  serviceType: EncounterServiceTypeTextSchema.describe('Service type'),
  actualPeriod: DatePeriodSchema.optional().describe('Actual period for pregnancy/treatment'),
  additionalInfo: EncounterAdditionalInfoSchema.optional().describe('Additional info (pregnancy, etc.)'),
  recordedDate: z.iso
    .datetime({ offset: true })
    .optional()
    .describe('Date and time when the encounter was recorded or documented in the system'),
});

/*
 * Puts together the body of a supplemental claim from the shared encounter, condition, procedure
 * and patient schemas. Facilities and service providers are lists that must be present but may be
 * empty, while conditions and procedures may be left out. The patient part also carries the
 * answers about work, family and other cover.
 */
import { z } from 'zod';

import { AddressSchema } from '../common/address';
import { PatientSchema } from '../common/patient';
import { DateTimePeriodSchema } from '../common/period';
import { PhoneSchema } from '../common/phone';
import { ContactType, TelecomType } from './codes';
import { ConditionSchema } from './condition';
import { EncounterSchema } from './encounter';
import { ProcedureSchema } from './procedure';
import { SubmissionType } from './submissionType';

/**
 * Phones in groups, a list of lists. Both [] and [[]] pass, but a flat list of phones does not.
 */
const telephone = z.array(z.array(PhoneSchema));

const FacilitySchema = z.object({ organizationName: z.string(), servicedPeriod: DateTimePeriodSchema.optional() });

const ServiceProviderSchema = z.object({
  professionalName: z.object({ text: z.string() }),
  /** A date, or nothing when none was given. */
  serviceDate: z.string(),
  contact: z.object({ address: AddressSchema, telephone }),
  specialty: z.object({ display: z.string() }),
});

/**
 * `extend` replaces a key of the same name, so `contact` and `supportingInfo` have exactly these
 * shapes, whatever the shared patient schema says of them. The address is optional here, though a
 * service provider's is required.
 */
const ClaimPatientSchema = PatientSchema.extend({
  contact: z.object({
    address: AddressSchema.optional(),
    telephone,
    telecom: z.array(z.object({ system: z.enum(TelecomType), value: z.string() })),
  }),
  supportingInfo: z.object({
    employed: z.boolean(),
    hasAnyDisability: z.boolean(),
    married: z.boolean(),
    medicaidInsured: z.boolean(),
    fullTimeStudent: z.boolean(),
    submissionType: z.enum(SubmissionType),
    planName: z.string().optional(),
    policyNumber: z.string().optional(),
    workHours: z.number().optional(),
    contactType: z.array(z.enum(ContactType)),
    /** The member has confirmed that all of it is true. */
    selfAttested: z.boolean().optional(),
  }),
});

/** A supplemental claim as it is sent, whichever of the forms it was written on. Its files go beside it. */
export const SupplementalClaimRequestSchema = z.object({
  encounter: EncounterSchema,
  condition: z.array(ConditionSchema).optional(),
  procedure: z.array(ProcedureSchema).optional(),
  facility: z.array(FacilitySchema),
  serviceProvider: z.array(ServiceProviderSchema),
  patient: ClaimPatientSchema,
});
/**
 * Taken from the input side, so it describes a claim before parsing; a field with a default in a
 * nested schema could be left out.
 */
export type SupplementalClaimRequest = z.input<typeof SupplementalClaimRequestSchema>;

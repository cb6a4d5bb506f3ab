/*
 * Describes the data behind a member's ID cards: a list of patients, each with their cards, and
 * each card with its identifier, status, type and optional images and coverage. Parsing the outer
 * schema checks all the inner ones. An unknown card type is tolerated, but an unknown status,
 * identifier type or recipient level fails the whole answer, not just the one card.
 */
import { z } from 'zod';

import { TelecomSchema } from '../common/memberDetail';
import { PatientSchema } from '../common/patient';
import { enumOr } from '../enum';
import { identifierListOf } from '../identifier';

export enum IdCardType {
  NORMAL = 'NORMAL',
  /** Has no printed card yet, and is drawn from its data. */
  TRANSIENT = 'TRANSIENT',
}

export enum IdCardIdentifierType {
  IdCardId = 'idCardId',
  IdCardTransientId = 'idCardTransientId',
}

export enum HealthIdentificationCardStatus {
  Active = 'ACTIVE',
  FutureActive = 'FUTURE_ACTIVE',
}

export enum CardInfoIdentifierType {
  GroupId = 'groupId',
  HealthcareId = 'healthcareId',
}

export enum CoverageClassType {
  Plan = 'plan',
  Rxbin = 'rxbin',
  Rxgroup = 'rxgroup',
  Rxpcp = 'rxpcn',
}

/** How a card is sent: in writing, by fax or by mail. */
export enum MediumCode {
  FaxWrit = 'FAXWRIT',
  MailWrit = 'MAILWRIT',
}

/** For whom the plan prints cards. */
export enum LevelOfIdCard {
  AllMembers = 'AL',
  SubscriberAndFirstDependent = 'S1',
  SubscriberAndFirstTwoDependents = 'S2',
  SubscriberAndSpouse = 'SS',
  SubscriberOnly = 'S5',
  SubscriberOnlyDependentOnRequest = 'S0',
  SubscriberSpouseStudent = 'S3',
  SubscriberSpouseStudentHandicappedDependent = 'S4',
}

/**
 * An empty value is refused here, while the ids within CardInfoSchema may be empty strings.
 */
export const IdCardIdentifierSchema = z.object({ type: z.enum(IdCardIdentifierType), value: z.string().min(1) });
export type IdCardIdentifier = z.infer<typeof IdCardIdentifierSchema>;

/**
 * The coverage type may be one string or a list, and parsing keeps whichever came, so readers must
 * handle both.
 */
export const CardInfoSchema = z.object({
  identifier: identifierListOf(CardInfoIdentifierType),
  coverage: z.object({
    class: identifierListOf(CoverageClassType),
    /** A `CoverageType` each, or one that came later. */
    type: z.union([z.string(), z.array(z.string())]),
  }),
});
export type CardInfo = z.infer<typeof CardInfoSchema>;

/**
 * The card type has to be a string: 'OTHER' becomes NORMAL, but a missing one fails.
 */
export const HealthIdentificationCardSchema = z.object({
  identifier: IdCardIdentifierSchema,
  status: z.enum(HealthIdentificationCardStatus),
  cardType: enumOr(IdCardType, IdCardType.NORMAL),
  /** The images travel as data, so that a saved card needs no network. */
  frontImageUri: z.string().optional(),
  backImageUri: z.string().optional(),
  cardInfo: CardInfoSchema.optional(),
});
export type HealthIdentificationCard = z.infer<typeof HealthIdentificationCardSchema>;

/**
 * A patient without the card field gets an empty list, so readers of parsed data need no check for
 * undefined there. Null still fails.
 */
export const IdCardPatientSchema = PatientSchema.extend({
  subscriber: z.boolean().optional(),
  telecom: z.array(TelecomSchema).optional(),
  supportingInfo: z
    .object({
      jointAgencyAgreementMessageType: z.string().optional(),
      cardRecipientLevel: z.enum(LevelOfIdCard).optional(),
    })
    .optional(),
  healthIdentificationCard: z.array(HealthIdentificationCardSchema).default([]),
});
export type IdCardPatient = z.infer<typeof IdCardPatientSchema>;

export const IdCardDataSchema = z.object({ patient: z.array(IdCardPatientSchema) });
export type IdCardData = z.infer<typeof IdCardDataSchema>;

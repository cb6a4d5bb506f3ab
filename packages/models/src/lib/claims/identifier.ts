/*
 * Names the kinds of identifier in claims and builds a schema for each from the shared helper.
 * Unions then group the kinds that may appear in the same place.
 */
import { z } from 'zod';

import { identifierOf } from '../identifier';

export enum ClaimIdentifierType {
  /** The number that members see. */
  ClaimId = 'claimNumber',
  ClaimUid = 'claimUid',
}

export enum SubmissionIdentifierType {
  SubmissionId = 'submissionId',
}

export enum ProviderIdentifierType {
  Npi = 'npi',
  TaxId = 'taxId',
}

export enum QuestionnaireIdentifierType {
  LinkId = 'linkId',
  QuestionnaireId = 'questionnaireId',
}

/**
 * Kept apart from the union below so that the type of its value can be taken from it alone.
 */
const ClaimNumberSchema = identifierOf(ClaimIdentifierType.ClaimId);
export type ClaimId = z.infer<typeof ClaimNumberSchema>['value'];

/**
 * The type must be the enum's value: 'claimNumber' passes, while the name in code, 'ClaimId', is
 * refused.
 */
export const ClaimIdentifierSchema = z.union([ClaimNumberSchema, identifierOf(ClaimIdentifierType.ClaimUid)]);
export type ClaimIdentifier = z.infer<typeof ClaimIdentifierSchema>;

export const SubmissionIdentifierSchema = identifierOf(SubmissionIdentifierType.SubmissionId);
export const ClaimOrSubmissionIdentifierSchema = z.union([ClaimIdentifierSchema, SubmissionIdentifierSchema]);
export const ProviderIdentifierSchema = z.union([
  identifierOf(ProviderIdentifierType.Npi),
  identifierOf(ProviderIdentifierType.TaxId),
]);

/**
 * The brands keep the two ids from being swapped in typed code. Parsing checks just that they are
 * strings.
 */
export const ClaimsLinkIdSchema = z.string().brand<'ClaimsLinkId'>();
export const ClaimsQuestionnaireIdSchema = z.string().brand<'ClaimsQuestionnaireId'>();

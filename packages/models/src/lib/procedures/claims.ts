/*
 * Lists the claims area's procedures by dotted, versioned name, each a query or a mutation with
 * one schema for its input and one for its answer. The summaries of claims and EOBs are paged and
 * bound to a window of dates; the detail call and the EOB download and email then address a single
 * item by its ids. Shared utility and delivery procedures are merged in, so this one table covers
 * them too.
 */
import { z } from 'zod';

import { ClaimSchema, ClaimSummaryDetailSchema, PlanFinancialSummarySchema } from '../claims/claim';
import { ClaimType, EobLevelType } from '../claims/codes';
import { EobSummaryListSchema } from '../claims/eob';
import { FormTypeSelectionSchema } from '../claims/formData';
import { SubmissionCenterSchema } from '../claims/submissionCenter';
import { SupplementalClaimRequestSchema } from '../claims/supplementalClaim';
import { DownloadedFileSchema, FileType } from '../common/files';
import { MemberDetailSchema } from '../common/memberDetail';
import { _createMultipartFileUploadSchema } from '../common/multipartUpload';
import { NotificationDownloadRequestSchema } from '../common/notification';
import { PaginatedResponseSchema, PaginationQuerySchema } from '../common/pagination';
import { QuestionnaireSchema } from '../common/questions';
import { RemoteConfigurationSchema } from './configuration';
import { deliveryProcedures, MAX_EMAIL_ADDRESSES } from './delivery';
import { mutation, query, UnreadAnswerSchema } from './procedure';
import { utilityProcedures } from './utility';

/**
 * A plain object of fields, not a schema, so that it can be spread into three inputs. Both ends
 * are required, as ISO dates without a time.
 */
const dateWindow = { start: z.iso.date(), end: z.iso.date() };

/**
 * The download and the email of an EOB both need all three values; each extends this with what it
 * alone takes.
 */
const EobReferenceSchema = z.object({ claimId: z.string(), claimType: z.enum(ClaimType), eobId: z.string() });

/**
 * A key is the name by which a call is made, and RouterOf splits it at the dots, so renaming one
 * breaks its callers. The spreads come first, so a procedure written here would replace a shared
 * one of the same name. An EOB email takes one to three addresses: an empty list or a fourth
 * address fails the input check.
 */
export const claimsProcedures = {
  ...utilityProcedures,
  ...deliveryProcedures,
  'claims.v1.microappConfiguration': query(z.object({}), RemoteConfigurationSchema),

  /** By date of service, the newest first. */
  'claims.v1.summary': query(
    PaginationQuerySchema.extend({ ...dateWindow, claimType: z.array(z.enum(ClaimType)).optional() }),
    PaginatedResponseSchema(ClaimSchema),
  ),
  /**
   * The list as a file. Each criterion keeps the claims that have one of its values. It changes nothing, but an address
   * has no room for the numbers of many claims.
   */
  'claims.v1.download': mutation(
    z.object({
      ...dateWindow,
      mediaType: z.enum(FileType),
      criteria: z.array(
        z.object({
          type: z.enum(['claimType', 'claimStatus', 'providerName', 'patient', 'claimId']),
          value: z.array(z.string()),
        }),
      ),
    }),
    DownloadedFileSchema,
  ),
  'claims.v1.detail': query(z.object({ claimId: z.string() }), ClaimSummaryDetailSchema),
  'claims.v1.financialPlanSummary': query(z.void(), PlanFinancialSummarySchema),

  'eob.v1.summary': query(
    PaginationQuerySchema.extend({
      ...dateWindow,
      claimType: z.enum(ClaimType),
      levelType: z.enum(EobLevelType).optional(),
    }),
    EobSummaryListSchema,
  ),
  'eob.v1.download': query(
    EobReferenceSchema.extend({
      /** Asks for the accessible form of the document. */
      accessibilityIndicator: z.boolean().optional(),
    }),
    DownloadedFileSchema,
  ),
  'eob.v1.email': mutation(
    EobReferenceSchema.extend({ emailAddress: z.array(z.email()).min(1).max(MAX_EMAIL_ADDRESSES) }),
    UnreadAnswerSchema,
  ),
  'notificationDocument.v1.download': query(NotificationDownloadRequestSchema, DownloadedFileSchema),

  'submission.v1.center': query(z.void(), SubmissionCenterSchema),
  /** In the language of the request. */
  'submission.v1.getQuestionnaire': query(FormTypeSelectionSchema, QuestionnaireSchema),
  'submission.v1.supplementalPatients': query(z.void(), MemberDetailSchema),
  /** Takes a form: the claim as its "data", and the member's documents. */
  'submission.v1.submitSupplementalClaim': mutation(
    _createMultipartFileUploadSchema(SupplementalClaimRequestSchema),
    UnreadAnswerSchema,
  ),
};

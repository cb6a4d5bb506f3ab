import { z } from 'zod';

import { AttributesSchema } from '../common/attribute';
import { CodeSchema } from '../common/codeSchema';
import { DatePeriodSchema } from '../common/period';

export enum AccountIdentifierType {
  AccountId = 'accountId',
  TransactionId = 'transactionId',
}

export enum AccountStatus {
  Closed = 'CLOSED',
  FutureActive = 'FUTURE_ACTIVE',
  Open = 'OPEN',
}

export enum SpendingAccountType {
  DependentCareFsa = 'DCFSA',
  Fsa = 'FSA',
  Hra = 'HRA',
  Hsa = 'HSA',
  LimitedPurposeFsa = 'LPFSA',
}

/** How much of an account is shown in the app. */
export enum IntegrationType {
  Integrated = 'INTEGRATED',
  /** The vendor's site shows it. */
  NonIntegrated = 'NON_INTEGRATED',
  /** A trusted partner's site shows it. */
  Partner = 'PARTNER',
}

/** Also with types that are not in the enum: an account without an id of its own goes by its first. */
export const AccountIdentifierListSchema = z.array(z.object({ type: z.string(), value: z.string() }));

const amount = z.number().optional();
const day = z.iso.date().optional();

export const SpendingAccountSchema = z.object({
  identifier: AccountIdentifierListSchema,
  type: CodeSchema,
  /** An `AccountStatus`, or one that came later. */
  status: CodeSchema,
  balance: z
    .object({ asOf: day, availableBalance: amount, investmentBalance: amount, rolloverBalance: amount })
    .optional(),
  contributions: z
    .object({ annualElectionAmount: amount, employeeAnnualElection: amount, planYearContribution: amount })
    .optional(),
  distributions: z.object({ totalYtdDistributions: amount }).optional(),
  effectivePeriod: DatePeriodSchema.optional(),
  servicePeriod: DatePeriodSchema.optional(),
  financialInstitution: CodeSchema.optional(),
  timelines: z
    .object({
      planStartDate: day,
      spendingDeadlineDate: day,
      submitClaimDeadlineDate: day,
      gracePeriodEndDate: day,
    })
    .optional(),
  supportingInfo: z
    .object({
      carveoutContent: z.object({ vendorDisplay: z.string().optional() }).optional(),
      vendorIntegration: z
        .object({
          integrationType: z.enum(IntegrationType).optional(),
          singleSignOn: z
            .object({ enabled: z.boolean().optional(), vendor: z.string().optional(), attributes: AttributesSchema })
            .optional(),
        })
        .optional(),
      isDeliveryPreferenceEnabled: z.boolean().optional(),
    })
    .optional(),
});
export type SpendingAccount = z.infer<typeof SpendingAccountSchema>;

export const SpendingAccountsSummarySchema = z.object({ accounts: z.array(SpendingAccountSchema).default([]) });

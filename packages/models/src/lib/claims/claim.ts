/*
 * Describes a claim, its service lines, its pharmacy details and the totals of a plan. The claim
 * detail joins the first three, and the plan totals reuse the claim's financial summary. Types and
 * statuses stay open to later codes, while the network must be one of the listed values.
 * Containers such as provider and supportingInfo are required even where everything in them is
 * optional, so readers can reach into them without a check.
 */
import { z } from 'zod';

import { CodeSchema, getCodeSchemaEnum } from '../common/codeSchema';
import { DownloadTokenSchema } from '../common/notification';
import { PatientSchema } from '../common/patient';
import { DatePeriodSchema } from '../common/period';
import { ClaimSubType, PlanNetwork } from './codes';
import { ClaimIdentifierSchema } from './identifier';

/**
 * Undefined means that no amount was given, which differs from 0. Null is refused, and negative
 * numbers pass.
 */
const amount = z.number().optional();

/**
 * An organization and a person can both be named, or neither, so a display needs a fallback.
 */
const ProviderNameSchema = z.object({
  organizationName: z.string().optional(),
  professionalName: z.object({ text: z.string().optional() }).optional(),
});

/** Amounts that are not known yet are left out. */
export const ClaimFinancialSummarySchema = z.object({
  totalBilledByProvider: amount,
  totalDiscount: amount,
  planSavings: amount,
  allowedInPlan: amount,
  coveredInPlan: amount,
  notCoveredInPlan: amount,
  deductible: amount,
  coinsurance: amount,
  copay: amount,
  costSharingReduction: amount,
  spendingAccountPaid: amount,
  patientResponsibility: amount,
});
export type ClaimFinancialSummary = z.infer<typeof ClaimFinancialSummarySchema>;

/**
 * The smallest insurance part is { coverage: {} }: leaving out coverage fails, leaving out the
 * network does not. Dates such as receiveDate are calendar days without a time, in the form
 * '2024-05-01'.
 */
export const ClaimSchema = z.object({
  identifier: z.array(ClaimIdentifierSchema),
  /** A `ClaimType`, or one that came later and is shown by its name. */
  type: CodeSchema,
  subType: getCodeSchemaEnum(ClaimSubType).partial().optional(),
  /** A `ClaimStatus`, or likewise a later one. */
  status: CodeSchema,
  patient: PatientSchema.pick({ birthDate: true, name: true }),
  provider: z.object({ service: ProviderNameSchema.optional(), pharmacy: ProviderNameSchema.optional() }),
  /** The dates of service. */
  billablePeriod: DatePeriodSchema,
  insurance: z.object({ coverage: z.object({ network: z.enum(PlanNetwork).optional() }) }),
  tiers: z.array(z.string()).optional(),
  financialSummary: ClaimFinancialSummarySchema,
  supportingInfo: z.object({
    receiveDate: z.iso.date().optional(),
    processDate: z.iso.date().optional(),
    onlineSubmitted: z.boolean().optional(),
    sensitive: z.boolean().optional(),
    sensitiveForMinor: z.boolean().optional(),
    isTaxIdSensitive: z.boolean().optional(),
  }),
  spendingAccountSingleSignOnInfo: z
    .object({
      vendor: z.string().optional(),
      showSSOLink: z.boolean().optional(),
      ssoParams: z.array(z.object({ name: z.string(), value: z.string() })).optional(),
    })
    .optional(),
  /** The letters about the claim. */
  notificationDocuments: z
    .array(
      z.object({
        downloadToken: DownloadTokenSchema,
        name: z.string().optional(),
        created: z.iso.date().optional(),
      }),
    )
    .optional(),
});
export type Claim = z.infer<typeof ClaimSchema>;

/**
 * Missing explanation codes become an empty list, so readers can loop over them at once. The
 * default covers undefined and not null. The financial summary must be there, though each amount
 * in it may be missing.
 */
export const ServiceLineSchema = z.object({
  traceNumber: z.string(),
  procedure: CodeSchema.partial().optional(),
  revenue: z.object({ display: z.string().optional(), text: z.string().optional() }).optional(),
  explanationCodes: z.array(CodeSchema.partial()).default([]),
  tier: z.string().optional(),
  financialSummary: z.object({
    billedByProvider: amount,
    totalBilledByProvider: amount,
    planDiscount: amount,
    planSavings: amount,
    allowedInPlan: amount,
    coveredInPlan: amount,
    notCoveredInPlan: amount,
    coinsurance: amount,
    copay: amount,
    patientResponsibility: amount,
  }),
});
/**
 * The type after parsing, in which explanationCodes is always a list. Input to the schema may lack
 * it.
 */
export type ServiceLine = z.infer<typeof ServiceLineSchema>;

/**
 * No field is required. A medicine known by its name alone, such as { drugName: 'Statin' },
 * passes.
 */
export const PharmacyDetailSchema = z.object({
  drugName: z.string().optional(),
  rxNumber: z.string().optional(),
  quantity: z.number().optional(),
  daysSupply: z.number().optional(),
  refillNumber: z.number().optional(),
  /** From the plan's specialty pharmacy. */
  specialty: z.boolean().optional(),
  /** What the member last paid at the counter, where the pharmacy has reported it. */
  responsibilityCost: amount,
});

/**
 * The two lists differ when they are missing: servicesRendered becomes an empty list, while
 * pharmacyDetails stays undefined and needs a check before use.
 */
export const ClaimSummaryDetailSchema = z.object({
  claim: ClaimSchema,
  servicesRendered: z.array(ServiceLineSchema).default([]),
  pharmacyDetails: z.array(PharmacyDetailSchema).optional(),
});
/**
 * Has the defaults filled in, so it fits parsed data and not a raw response.
 */
export type ClaimSummaryDetail = z.infer<typeof ClaimSummaryDetailSchema>;

/** What the plan was billed and the member paid in this plan year. */
export const PlanFinancialSummarySchema = z.object({
  planSummary: z.object({
    name: z.string(),
    groupName: z.string().optional(),
    type: z.array(CodeSchema).optional(),
    effectivePeriod: DatePeriodSchema.optional(),
  }),
  financialSummary: ClaimFinancialSummarySchema,
});
/**
 * Amounts here may be undefined just as on a claim, so a sum has to allow for gaps.
 */
export type PlanFinancialSummary = z.infer<typeof PlanFinancialSummarySchema>;

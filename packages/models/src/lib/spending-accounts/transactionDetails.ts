import { z } from 'zod';

import { ServiceLineSchema } from '../claims/claim';
import { ClaimType } from '../claims/codes';
import { getCodeSchemaEnum } from '../common/codeSchema';
import { enumOr } from '../enum';
import { TransactionStatus } from './models';

export enum ServiceType {
  Dental = 'DENTAL',
  Medical = 'MEDICAL',
  Pharmacy = 'PHARMACY',
  Vision = 'VISION',
}

export enum TransactionDocumentType {
  EOB = 'EOB',
}

const day = z.iso.date().optional();

/** The claim that a transaction paid for. */
export const ClaimServiceDetailsSchema = z.object({
  claimNumber: z.string().optional(),
  type: getCodeSchemaEnum(ClaimType).optional(),
  serviceType: z.enum(ServiceType).optional(),
  timelines: z.object({ serviceDate: day, receivedDate: day, approvedDate: day }).optional(),
  servicesRendered: z.array(ServiceLineSchema).default([]),
  /** Of its explanation of benefits, where there is one. */
  documentId: z.string().optional(),
});
export type ClaimServiceDetails = z.infer<typeof ClaimServiceDetailsSchema>;

export const TransactionDetailsSchema = z.object({
  status: enumOr(TransactionStatus, TransactionStatus.Unknown),
  claimNumber: z.string().optional(),
  /** What the account paid to the provider is taken off. Less than zero when the member gets money back. */
  patientResponsibility: z.number(),
  transactionServiceDetails: z
    .array(z.object({ claimServiceDetails: ClaimServiceDetailsSchema.optional() }))
    .default([]),
});
export type TransactionDetails = z.infer<typeof TransactionDetailsSchema>;

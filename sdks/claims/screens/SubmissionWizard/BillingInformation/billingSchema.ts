import { z } from 'zod';

import { notContainingDomains } from '@core/validators';

import type { ClaimsContent } from '../../../content';

/** A store's receipt needs neither name nor tax ID, and a provider abroad has no tax ID. */
export function getBillingInformationValidationSchema(
  content: ClaimsContent,
  needs: { name: boolean; taxId: boolean },
) {
  const { incorrectProviderName, providerName, taxID } = content.onlineClaimsSubmittingBill.medical;
  const { tooLong } = content.onlineClaimsSubmittingPatientInfo.medical;
  return z.object({
    billItem: z.boolean().refine(Boolean, content.claimForm.required),
    providerName: z
      .string()
      .min(needs.name ? 1 : 0, providerName)
      .refine((name) => name === '' || notContainingDomains(name), incorrectProviderName)
      .max(30, tooLong),
    providerTaxId: needs.taxId
      ? z
          .string()
          .max(10, tooLong)
          .regex(/^[0-9-]{9} ?$/, taxID)
      : z.string(),
  });
}

export type BillingValues = z.input<ReturnType<typeof getBillingInformationValidationSchema>>;

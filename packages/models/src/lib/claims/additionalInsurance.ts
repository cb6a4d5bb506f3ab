/*
 * Describes another insurance policy by four texts, each of which may be missing, so an empty
 * object passes too.
 */
import { z } from 'zod';

export const AdditionalInsuranceSchema = z.object({
  insuranceCompanyName: z.string().optional().describe('Name of the insurance company'),
  policyNumber: z.string().optional().describe('Policy number'),
  groupNumber: z.string().optional().describe('Group number'),
  companyName: z.string().optional().describe('Name of the insurance company name'),
});

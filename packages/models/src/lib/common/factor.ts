import { z } from 'zod';

export enum FactorStatus {
  Active = 'Active',
  Inactive = 'Inactive',
}

export enum FactorType {
  Email = 'email',
  Text = 'text',
  Voice = 'voice',
}

/** A way to verify who the member is. */
export const FactorSchema = z.object({
  id: z.string(),
  type: z.enum(FactorType),
  status: z.enum(FactorStatus),
  value: z.string().optional(),
});

export const FactorListSchema = z.array(FactorSchema);

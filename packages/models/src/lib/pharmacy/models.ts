import { z } from 'zod';

export const PrescriptionSchema = z.object({ prescriptionDetail: z.array(z.object({ drugName: z.string() })) });

export const PrescriptionListSchema = z.object({
  /** The list comes from the back end's cache. */
  cached: z.boolean(),
  prescriptionList: z.array(PrescriptionSchema),
});

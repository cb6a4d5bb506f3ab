import { z } from 'zod';

import { ContentMapSchema } from '../common/content';

/**
 * What a micro app's back end says about its flags and texts. Flags that the micro app does not know are dropped there.
 * No screen opens without this answer, so it may leave out what it has nothing to say about.
 */
export const RemoteConfigurationSchema = z.object({
  name: z.string().optional(),
  version: z.string().optional(),
  features: z.array(z.coerce.string()).default([]),
  /** Texts by section, laid over the micro app's own. */
  content: ContentMapSchema.default({}),
});
export type RemoteConfiguration = z.infer<typeof RemoteConfigurationSchema>;

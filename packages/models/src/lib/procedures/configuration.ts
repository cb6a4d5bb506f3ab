import { z } from 'zod';

import { ContentMapSchema } from '../common/content';

/** What a micro app's back end says about its flags and texts. Flags that the micro app does not know are dropped there. */
export const RemoteConfigurationSchema = z.object({
  name: z.string(),
  version: z.string(),
  features: z.array(z.string()),
  /** Texts by section, laid over the micro app's own. */
  content: ContentMapSchema,
});
export type RemoteConfiguration = z.infer<typeof RemoteConfigurationSchema>;

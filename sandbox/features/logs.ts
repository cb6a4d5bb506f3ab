import { z } from 'zod';

import type { SandboxFeature } from '../backend/feature';

const batch = z.object({ items: z.array(z.object({ level: z.string(), message: z.string(), timestamp: z.string() })) });

export const logs: SandboxFeature = {
  // Nothing is kept: a test reads the batches from the list of requests.
  operations: { LOG: (call) => void call.parse(batch) },
};

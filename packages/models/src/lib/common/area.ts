import { z } from 'zod';

import { MicroappContextDataSchema } from './microapp';

/** The context data of an area's micro app, which takes only the area's own flags. */
export const areaDataSchemaOf = <E extends Readonly<Record<string, string>>>(feature: E) =>
  MicroappContextDataSchema.extend({ features: z.array(z.enum(feature)) });

/*
 * Adds a content map, which may be null or absent, to the profile's area data.
 */
import { areaDataSchemaOf } from '../common/area';
import { ContentMapSchema } from '../common/content';
import { Feature } from './features';

export const ProfileMicroappDataSchema = areaDataSchemaOf(Feature).extend({ content: ContentMapSchema.nullish() });

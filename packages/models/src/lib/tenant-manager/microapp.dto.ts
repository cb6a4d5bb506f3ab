import { PaginatedResponseSchema } from '../common/pagination';
import { FeatureCreateSchema, FeatureFlagSchema, FeatureUpdateSchema } from './feature.dto';
import { idAndAuthor, listQuery } from './shared';

// A micro app is kept like a feature flag: a name with a description.
export const MicroAppCreateSchema = FeatureCreateSchema;
export const MicroAppUpdateSchema = FeatureUpdateSchema;
export const MicroAppRecordSchema = FeatureFlagSchema;

export const MicroAppIdAndAuthorSchema = idAndAuthor;
export const MicroAppListQuerySchema = listQuery;
export const MicroAppListResponseSchema = PaginatedResponseSchema(MicroAppRecordSchema);

export { CmsBrandSchema, CmsEndpointSchema, CmsMicroAppSchema, CmsTenantSchema } from './models';

export {
  AttributeIdInputSchema,
  AttributeListQuerySchema,
  AttributeListResponseSchema,
  AttributeSchema,
  AttributeUpdateSchema,
} from './attributes.dto';
export {
  AuthenticationListQuerySchema,
  AuthenticationSettingsMapSchema,
  AuthenticationSettingsSchema,
  AuthenticationType,
  BasicAuthenticationSettingsSchema,
  CreateTenantAuthenticationSchema,
  OAuthAuthenticationSettingsSchema,
  TenantAuthenticationKeySchema,
  TenantAuthenticationListResponseSchema,
  TenantAuthenticationSchema,
  UpdateTenantAuthenticationSchema,
} from './authentication.dto';
export {
  FeatureCreateSchema,
  FeatureFlagListQuerySchema,
  FeatureFlagListResponseSchema,
  FeatureFlagSchema,
  FeatureIdAndAuthorSchema,
  FeatureUpdateSchema,
} from './feature.dto';
export {
  IntegrationAuthorSchema,
  IntegrationCreateSchema,
  IntegrationIdInputSchema,
  IntegrationListQuerySchema,
  IntegrationListResponseSchema,
  IntegrationSchema,
  IntegrationTokenSchema,
  IntegrationType,
  IntegrationValidationRequestSchema,
  IntegrationValidationResultSchema,
} from './integration.dto';
export {
  MicroAppVersionCreateSchema,
  MicroAppVersionIdInputSchema,
  MicroAppVersionListQuerySchema,
  MicroAppVersionListResponseSchema,
  MicroAppVersionSchema,
  MicroAppVersionUpdateSchema,
} from './microapp-version.dto';
export {
  MicroAppCreateSchema,
  MicroAppIdAndAuthorSchema,
  MicroAppListQuerySchema,
  MicroAppListResponseSchema,
  MicroAppRecordSchema,
  MicroAppUpdateSchema,
} from './microapp.dto';
export {
  PermissionCreateSchema,
  PermissionIdInputSchema,
  PermissionListQuerySchema,
  PermissionListResponseSchema,
  PermissionName,
  PermissionSchema,
  PermissionUpdateSchema,
} from './permissions.dto';
export {
  RolePermissionKeySchema,
  RolePermissionListQuerySchema,
  RolePermissionListResponseSchema,
  RolePermissionSchema,
  RolePermissionUpdateSchema,
} from './role-permissions.dto';
export {
  RoleCreateSchema,
  RoleIdInputSchema,
  RoleListQuerySchema,
  RoleListResponseSchema,
  RoleSchema,
  RoleUpdateSchema,
} from './roles.dto';
export {
  TenantAttributeKeySchema,
  TenantAttributeListQuerySchema,
  TenantAttributeListResponseSchema,
  TenantAttributeSchema,
} from './tenant-attribute.dto';
export {
  BulkMicroAppVersionAssignmentResultSchema,
  BulkMicroAppVersionAssignmentSchema,
  MicroAppVersionSelectorSchema,
  ServedMicroAppSchema,
  TenantAttributesConfigSchema,
  TenantConfigurationQuerySchema,
  TenantConfigurationSchema,
} from './tenant-configuration.dto';
export {
  TenantFeatureAssignmentSchema,
  TenantFeatureKeySchema,
  TenantFeatureListQuerySchema,
  TenantFeatureListResponseSchema,
  TenantFeatureSchema,
} from './tenant-feature.dto';
export {
  MicroAppVersionTenantAssignmentSchema,
  MicroAppVersionTenantKeySchema,
  MicroAppVersionTenantLinkSchema,
  MicroAppVersionTenantListQuerySchema,
  MicroAppVersionTenantListResponseSchema,
} from './tenant-microapp-version.dto';
export {
  MicroAppTenantAssignmentSchema,
  MicroAppTenantLinkSchema,
  MicroAppTenantListQuerySchema,
  MicroAppTenantListResponseSchema,
  TenantWithMicroAppsListResponseSchema,
  TenantWithMicroAppsSchema,
} from './tenant-microapp.dto';
export {
  TenantCreateSchema,
  TenantIdAndAuthorSchema,
  TenantIdInputSchema,
  TenantListQuerySchema,
  TenantListResponseSchema,
  TenantRecordSchema,
  TenantUpdateSchema,
} from './tenant.dto';
export {
  UserIdInputSchema,
  UserListQuerySchema,
  UserListResponseSchema,
  UserSchema,
  UserUpdateSchema,
} from './users.dto';

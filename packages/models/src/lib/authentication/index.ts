export { AlternateIdentificationSchema, ConfirmContactMethodSchema } from './contactMethods';
export { AuthenticationContentSchema } from './content';
export { AuthenticationFeature } from './features';
export {
  createBaseSchemaFromConfig,
  hasConsecutiveUsernameChars,
  IdentificationSchema,
  NAME_PATTERN,
  PASSWORD_MAX_LENGTH,
  PASSWORD_MIN_LENGTH,
  PasswordSchema,
  USERNAME_CONSECUTIVE_CHARS,
  USERNAME_MAX_LENGTH,
  USERNAME_MIN_LENGTH,
  USERNAME_RULES,
  type UsernameConfig,
  UsernameSchema,
} from './identification';
export { AuthenticationMicroappDataSchema, AuthenticationPublicMicroappDataSchema } from './microapp';
export {
  AuthenticatedUserSchema,
  AuthenticationRequestSchema,
  BasicLoginRequestSchema,
  LoginSessionSchema,
  OAuthLoginRequestSchema,
  ReAuthRequestSchema,
} from './models.deprecated';

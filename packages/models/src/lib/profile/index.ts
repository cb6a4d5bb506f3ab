export {
  CommunicationChannel,
  CommunicationChannelSchema,
  CommunicationPreferenceSchema,
  CommunicationPreferencesSchema,
  GoDigitalPreferenceTypeSchema,
  OptInStatus,
  OptInStatusSchema,
  PreferenceBaseSchema,
  PreferenceIdentifierType,
  PreferenceIdentifierTypeSchema,
} from './communicationPreference';
export { ProfileContentEntrySchema, ProfileContentListSchema } from './content';
export { Feature } from './features';
export { ProfileMicroappDataSchema } from './microapp';

export { Feature } from './features';
export { IdCardMicroappDataSchema, IdCardPublicMicroappDataSchema } from './microapp';
export {
  type CardInfo,
  CardInfoIdentifierType,
  CardInfoSchema,
  CoverageClassType,
  type HealthIdentificationCard,
  HealthIdentificationCardSchema,
  HealthIdentificationCardStatus,
  type IdCardData,
  IdCardDataSchema,
  type IdCardIdentifier,
  IdCardIdentifierSchema,
  IdCardIdentifierType,
  type IdCardPatient,
  IdCardPatientSchema,
  IdCardType,
  LevelOfIdCard,
  MediumCode,
} from './models';

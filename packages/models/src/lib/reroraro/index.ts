export {
  BrandCodeSchema,
  CodeEntrySchema,
  CodeNameEntrySchema,
  ContentBlockSchema,
  ContractUidSchema,
  FullCodeEntrySchema,
  GeoCoordinatesSchema,
  LocationAreaSchema,
  MarketSegment,
  MemberUidSchema,
  ProviderNameSchema,
  ProviderPhoneSchema,
} from './common';
export { ReroRaroContentEntrySchema, ReroRaroContentListSchema } from './content';
export { Feature } from './features';
export { ReroraroMicroappDataSchema } from './microapp';
export { ProviderTypeCode } from './providerTypeCode';
export {
  SpecialtyCategoryCodeSchema,
  SpecialtyCategorySchema,
  SpecialtyCodeSchema,
  SpecialtySchema,
  TransportationContactSchema,
} from './specialty';

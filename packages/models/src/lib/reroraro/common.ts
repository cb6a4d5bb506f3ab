/*
 * Gathers small building blocks for identifiers, places, providers and coded values. Most
 * descriptive fields are optional strings, so an empty object passes for a place or a provider
 * name, but null does not.
 */
import { z } from 'zod';

const text = z.string().optional();

/**
 * A brand exists only for the compiler: any string parses, yet an unparsed string cannot be
 * assigned to the branded type.
 */
export const BrandCodeSchema = z.string().brand<'BrandCode'>();
export const MemberUidSchema = z.string().brand<'MemberUid'>();
export const ContractUidSchema = z.string().brand<'ContractUid'>();

/** Individual, large-group and small-group plans. */
export enum MarketSegment {
  IND = 'IND',
  LG = 'LG',
  SG = 'SG',
}

export const GeoCoordinatesSchema = z.object({ latitude: z.number().optional(), longitude: z.number().optional() });
export const LocationAreaSchema = z.object({ city: text, state: text, zipCode: text, county: text });
export const ContentBlockSchema = z.object({ type: text, content: text, title: text });
export const ProviderNameSchema = z.object({
  firstName: text,
  lastName: text,
  middleName: text,
  suffix: text,
  prefix: text,
  gender: text,
});
export const ProviderPhoneSchema = z.object({ number: text, type: text, extension: text });

export const FullCodeEntrySchema = z.object({ code: z.string(), description: z.string(), name: z.string() });
/**
 * `{ code, name }` passes here but not above; `code` alone passes only in the schema below.
 */
export const CodeNameEntrySchema = FullCodeEntrySchema.partial({ description: true });
export const CodeEntrySchema = FullCodeEntrySchema.partial({ description: true, name: true });

import { isOfEnumType } from '@core/models';
import * as ProviderFinder from '@core/models/providerFinder';
import { ChatbotFeatures } from '@sdks/chatbot/contract';

import type { ParsedUrl } from '../links/appPath';

const { ProviderTypeCode } = ProviderFinder;

/** Turns the query of an old provider-finder link into the finder's search parameters. */
export function mapLegacyVeltraceParams({ query }: ParsedUrl, enabledFeatures: ReadonlySet<string>) {
  const firstPresent = (keys: string[]) => keys.map((key) => query[key]).find(Boolean);
  const single = (...keys: string[]) => [firstPresent(keys)].flat()[0];
  const split = (value: string | string[] | undefined, separator: string) =>
    typeof value === 'string' ? value.split(separator) : value;
  const list = (...keys: string[]) => split(firstPresent(keys), ',');
  const equals = (key: string, text: string) => (query[key] ? query[key] === text : undefined);

  const legacyTypeCodes =
    query.provtype && typeof query.provtype === 'string' ? query.provtype.toUpperCase() : undefined;
  const typeCodes = split(firstPresent(['providerTypeCodes', 'providerTypeCode']) ?? legacyTypeCodes, '|');
  const pcpId = single('pcpId', 'pcpid');
  const pcpTypeCodes = pcpId ? [ProviderTypeCode.DOCTOR_PROFESSIONAL, ProviderTypeCode.MEDICAL_GROUP] : undefined;
  const hasPosition = Boolean(query.latitude && query.longitude);

  return {
    addressId: single('adrskey'),
    cptCode: single('cptCode', 'cptcode'),
    deeplinkFilters: list('deeplinkFilters', 'searchparams'),
    gender: list('gender'),
    languages: list('languages'),
    latitude: hasPosition ? single('latitude') : undefined,
    longitude: hasPosition ? single('longitude') : undefined,
    lookupQuery: single('lookupQuery'),
    npi: single('npi'),
    pcpId,
    pcpOnly: equals('pcponly', 'T'),
    procedureCode: single('procedureCode', 'proccode'),
    providerId: single('provkey'),
    providerName: enabledFeatures.has(ChatbotFeatures.CHATBOT) ? undefined : single('providerName', 'provname'),
    providerTypeCodes: typeCodes?.filter(isOfEnumType(ProviderTypeCode)) ?? pcpTypeCodes,
    recordId: single('recordkey'),
    specialtyCode: single('specialtyCode', 'splty'),
    taxonomies: list('taxonomies'),
    virtualOnly: equals('isvirtual', 'true'),
    zipCode: single('zipCode', 'zip', 'zipcode'),
  };
}

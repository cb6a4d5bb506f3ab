import type { GenderCode, ProviderFinder } from '@core/models';

import type {
  CallToAction,
  CodeName,
  ProviderVisibilityRules,
  Recognition,
  ReviewRating,
  WireAddress,
  WireOnsiteClinic,
  WirePerformance,
  WireProvider,
  WireProviderDetail,
} from '../wire';

/** An address that is not complete holds its id alone. */
export interface ProviderAddress extends Omit<WireAddress, 'distance' | 'latitude' | 'longitude'> {
  /** The second line. An onsite clinic and an appointment have `streetAddress2` in its place. */
  backendMalingAddressLine2?: string;
  /** In miles from the searched place. */
  distance?: number;
  latitude?: number;
  longitude?: number;
  streetAddress1?: string;
  streetAddress2?: string;
  zipCode?: string;
}

export interface ElevatedProgram extends Recognition {
  imageUri: string;
}

export interface ProviderPerformance extends WirePerformance {
  elevatedPrograms?: ElevatedProgram[];
}

type Converted = 'gender' | 'performance' | 'providerName' | 'reviewRatings';

/** One provider at one address, as every search gives it. What the back end sends stays under its own name. */
export interface Provider extends Omit<WireProvider, Converted> {
  acceptsNewPatients?: { code: string };
  address: ProviderAddress;
  avatarImage?: ProviderFinder.ProviderAvatarImageName;
  businessName?: string;
  email?: string;
  gender?: GenderCode;
  inNetwork: boolean;
  languages?: string[];
  licenses?: string[];
  nationalProviderIds?: string[];
  officeHours?: string[];
  online?: boolean;
  onlineProvider?: boolean;
  onlineUrl?: string;
  open24Hours: boolean;
  performance: ProviderPerformance;
  phone?: { countryCode?: string; extension?: string; number: string };
  providerName: string;
  reviewRatings?: ReviewRating[];
  teleHealthProvider?: boolean;
  titles?: string[];
  virtualProvider?: boolean;
  virtualProviderAction?: CallToAction;
  visibilityRules?: ProviderVisibilityRules;
  visionServiceCodes?: CodeName[];
}

export interface ProviderAccreditations {
  /** The names of the accrediting bodies. */
  body: string[];
  status: ProviderFinder.ProviderAcceditationStatus;
}

export interface ProviderDetails extends Provider, Omit<WireProviderDetail, keyof WireProvider> {
  accreditations?: ProviderAccreditations;
}

type FlatAddress = 'address1' | 'address2' | 'city' | 'distance' | 'latitude' | 'longitude' | 'state' | 'zipCode';

export interface OnsiteClinic extends Omit<WireOnsiteClinic, FlatAddress> {
  address: Pick<
    ProviderAddress,
    'city' | 'distance' | 'latitude' | 'longitude' | 'state' | 'streetAddress1' | 'streetAddress2' | 'zipCode'
  >;
  procedures?: string[];
  providerTypes?: string[];
  specialties?: string[];
}

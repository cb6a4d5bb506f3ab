import type { Weekday } from './types';

export interface CategoriesResponse {
  /** The commercial back end names a category by `label`, the Tolva one by `name`. */
  categories?: { label?: string; name?: string; subCategories: string[] }[];
}

export interface OfficeDTO {
  address1: string;
  city: string;
  /** In miles. */
  distance?: number | string;
  /** As "HH:mm". A day on which the office stays closed is missing. */
  hours?: Partial<Record<Weekday, { close: string; open: string }>>;
  location?: { latitude?: number | string; longitude?: number | string };
  phone_number?: string;
  postal: string;
  state: string;
  website_url?: string;
}

export interface ProgramDTO {
  attribute_tags?: string[];
  coverage_description?: string;
  description: string;
  id: string;
  languages?: string[];
  name: string;
  offices?: OfficeDTO[];
  provider_id: string;
  provider_name: string;
  service_tags?: string[];
}

export interface ProgramsResponse {
  attribute_groups?: { attributes: string[]; name: string }[];
  count: number;
  programs: ProgramDTO[];
}

export interface OtherProgramsResponse {
  programs: { name: string; website_url: string }[];
}

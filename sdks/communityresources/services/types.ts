import type { Coordinates } from '@core/host';

export const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;

export type Weekday = (typeof WEEKDAYS)[number];

export enum SortBy {
  DISTANCE = 'distance',
  RELEVANCE = 'relevance',
}

export interface CommunityCategory {
  /** Upper case; a `ResourceCategory` unless the back end has added one. */
  name: string;
  subCategories: string[];
}

/** The times read like "8:30 AM". */
export interface DayTimings {
  closeTime: string;
  open: boolean;
  openTime: string;
}

export interface ProgramOffice {
  address: { city: string; state: string; streetAddress1: string; zipCode: string };
  /** Either may be empty. */
  contactInformation: { phoneNumber: string; website: string };
  /** An office that comes to the member may have none. */
  coordinates?: Coordinates;
  /** In miles. Absent where the back end can't tell it. */
  distance?: string;
  timings: Record<Weekday, DayTimings>;
}

export interface CommunityProgram {
  attributeTags: string[];
  coverageDescription: string;
  description: string;
  id: string;
  languages: string[];
  name: string;
  /** Nearest first. A program that works by phone or online has none. */
  offices: ProgramOffice[];
  providerId: string;
  providerName: string;
  serviceTags: string[];
}

export interface FilterCategoryGroup {
  filterCategories: string[];
  name: string;
}

export interface ProgramsPage {
  filterCategoryGroups: FilterCategoryGroup[];
  /** Absent on the last page. */
  nextCursor?: number;
  /** Those of this page and of every page before it. */
  programs: CommunityProgram[];
  totalProgramsCount: number;
}

export interface OtherProgram {
  name: string;
  website: string;
}

/*
 * Describes program data in two stages: the records of an answer, and the models the screens read.
 * The lists of an answer and of a result have the same names but hold different types, so a record
 * has to be converted before a screen can use it. There are only types here and nothing runs.
 */
import type { ProgramLink } from '@core/navigation';

import type { ProgramCmsEntry, ProgramDetailSection } from '../../documents/types/programs';

export type SsoNavigationPayload = ProgramLink;

/** One entry of a schedule, as "Monday-Friday" from "8 a.m." to "5 p.m.". */
export interface ScheduleEntry {
  /**
   * An entry may lack any of its parts. Vendor contacts, for one, are turned into entries without
   * a time zone.
   */
  closeTime?: string;
  openTime?: string;
  scheduleDay?: string;
  timeZone?: string;
}

export interface ProgramHours {
  regularHoursOfOperation?: ScheduleEntry[];
}

/** One of the plan's own programs. Its texts are the editors'. */
export interface ProgramRecord {
  channelInquiryProgramCd?: string;
  channelInquiryProgramDesc?: string;
  /**
   * Both parts may be missing here, while the model of the screens requires them once the message
   * is present.
   */
  displayMessage?: { code?: string; isEnabled?: boolean };
  displayProgramId: string;
  displayProgramNm: string;
  hasLark?: boolean;
  hours?: ProgramHours;
  hrsProgramCd?: string;
  indicators?: { incentiveReward?: string; incentiveStatus?: boolean; vendorName?: string };
  isChatAvailable?: boolean;
  phone?: string;
  sso?: boolean;
  staticUrl?: string;
}

/** A program of the newer list, which brings its texts along. */
export interface ProgramV2Record {
  description?: string;
  id: string;
  image?: string;
  links?: { analytics?: string | null; ssoType?: string; text?: string; url?: string }[];
  title: string;
}

interface VendorContact {
  hours_of_operation?: { closes?: string; days: string; opens?: string; timezone?: string }[];
  phone_num?: string;
}

/**
 * What a vendor's record and its model have in common. They differ only in the name of the link
 * text and in how the picture is given.
 */
interface VendorFields {
  contact?: VendorContact[];
  description?: string;
  email?: string;
  groupId?: string;
  hasDetailScreen?: boolean;
  link?: string;
  mobileDataAnalytics?: string;
  modalUrl?: string;
  programDetails?: { description: string; title: string }[];
  title: string;
  type?: string;
  vendorCode?: string;
  vendorName?: string;
}

export interface VendorProgramRecord extends VendorFields {
  hyperlink_text?: string;
  image?: { ext?: string; hash?: string };
}

export interface VendorProgram extends VendorFields {
  hyperlinkText?: string;
  image?: { url: string };
  /**
   * The tile and the vendor's page read this address, not the image object.
   */
  imageUrl?: string;
}

/** A line of opening hours, ready to be shown. */
export interface ProgramHoursLabel {
  lblDays: string;
  /**
   * May be empty, in which case only the days are shown. Days and hours joined serve as the key of
   * a line, so a pair should occur once in a list.
   */
  lblHours: string;
}

interface ProgramModelLink {
  additionalParams?: Record<string, unknown>;
  analytics?: string | null;
  subtype?: string;
  text?: string;
  type?: string;
  url?: string;
}

/** A program as the screens see it. */
export interface ProgramUIModel extends Pick<
  ProgramRecord,
  | 'channelInquiryProgramCd'
  | 'channelInquiryProgramDesc'
  | 'hasLark'
  | 'hours'
  | 'hrsProgramCd'
  | 'isChatAvailable'
  | 'phone'
  | 'sso'
  | 'staticUrl'
> {
  analytics?: object;
  /** Absent when the program has no chat. */
  chatHours?: ProgramHoursLabel[];
  /**
   * Its title wins over the program's own, and the links of the page come from here, so without it
   * no links are drawn.
   */
  content?: ProgramCmsEntry;
  description?: string;
  detail?: ProgramDetailSection[];
  displayMessage?: { code: string; isEnabled: boolean };
  /**
   * Decides whether the page shows the program's links or a single button that hands the program
   * to the dashboard's view model.
   */
  hasProgramDetail: boolean;
  id: string;
  /**
   * The large one is for featured tiles and the page header, the small one for the other tiles. An
   * empty string means no picture.
   */
  images: { large: string; small: string };
  isFeatured: boolean;
  link?: ProgramModelLink;
  phoneHours?: ProgramHoursLabel[];
  title: string;
}

export interface ProgramsResult {
  displayPrograms: ProgramUIModel[];
  vendorPrograms: VendorProgram[];
}

export interface ProgramsAnswer {
  displayPrograms: ProgramRecord[];
  vendorPrograms: VendorProgramRecord[];
}

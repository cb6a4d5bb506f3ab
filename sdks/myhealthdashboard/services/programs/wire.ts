/*
 * Describes the raw answers about programs, vendor programs and chat hours before the adapters
 * reshape them. The two generations of program lists have different shapes, and ProgramsV1Adapter
 * and ProgramsV2Adapter bring both to Program. Most fields are optional, so readers have to supply
 * their own defaults.
 */
import type { GraphQLResponse } from '@core/service';

/** Opening hours of a telephone line. */
export interface PhoneHours {
  closes?: string;
  /**
   * The one field that is required here; a day may come without opening or closing times.
   */
  days: string;
  opens?: string;
  timezone?: string;
}

export interface ProgramLinkDTO {
  acctOptions?: string;
  analytics?: string;
  image?: string;
  imageSource?: string;
  modalUrl?: string;
  ssoError?: string;
  ssoParams?: { defaultLink?: string; id?: string; usePost?: boolean };
  ssoType?: string;
  ssoVendorName?: string;
  text?: string;
  type?: string;
  url?: string;
}

export interface ProgramDTO {
  chatInfo?: {
    analytics?: string;
    channelInquiryProgramCd?: string;
    channelInquiryProgramDesc?: string;
    isChatAvailable?: boolean;
  };
  customContentScreen?: string;
  description?: string;
  detailLinkText?: string;
  displayMessage?: { isEnabled?: boolean; text?: string };
  email?: string;
  groupId?: string;
  hasDetailScreen?: boolean;
  hasMoreContent?: boolean;
  id: string;
  /** A file name. `imageSource` tells which store it is in. */
  image?: string;
  /**
   * ProgramsV2Adapter tells "Wcs" and "Sem" apart and treats the rest alike.
   */
  imageSource?: string;
  links?: ProgramLinkDTO[];
  longDescription?: string;
  mainLinkAnalytics?: string;
  name?: string;
  /**
   * ProgramsV2Adapter takes the program's hours from the first entry only.
   */
  phoneInfo?: { analytics?: string; hours?: PhoneHours[]; number?: string }[];
  title?: string;
}

export type ProgramsV2Response = GraphQLResponse<{ programsv2: { programsv2Response: { programs: ProgramDTO[] } } }>;

/**
 * Facts about the member that are filled into the texts of a program's details.
 */
export interface ProgramIndicators {
  incentiveReward?: string;
  /**
   * The reward is shown only if this is true and incentiveReward has a text as well.
   */
  incentiveStatus?: boolean;
  vendorName?: string;
}

/** A program of the older list. Its texts are the app's own. */
export interface DisplayProgramDTO {
  channelInquiryProgramCd?: string;
  channelInquiryProgramDesc?: string;
  /**
   * Carries a code, where the message of ProgramDTO carries the text itself.
   */
  displayMessage?: { code?: string; isEnabled?: boolean };
  displayProgramId: string;
  displayProgramNm: string;
  hasLark?: boolean;
  /**
   * The names differ from PhoneHours: scheduleDay becomes days, openTime becomes opens, closeTime
   * becomes closes and timeZone becomes timezone in ProgramsV1Adapter.
   */
  hours?: {
    regularHoursOfOperation: { closeTime?: string; openTime?: string; scheduleDay: string; timeZone?: string }[];
  };
  hrsProgramCd?: string;
  indicators?: ProgramIndicators;
  isChatAvailable?: boolean;
  phone?: string;
  sso?: boolean;
  staticUrl?: string;
}

/** A program of an outside vendor, with its own texts. */
export interface VendorProgramDTO {
  contact?: { hours_of_operation?: PhoneHours[]; phone_num?: string }[];
  description: string;
  email?: string;
  groupId?: string;
  hasDetailScreen?: boolean;
  hyperlink_text?: string;
  image?: { ext: string; hash: string };
  link?: string;
  mobileDataAnalytics?: string;
  modalUrl?: string;
  programDetails?: { description: string; title: string }[];
  title: string;
  /** "redirect", "app-link" or "sso". */
  type?: string;
  vendorCode: string;
  vendorName: string;
}

/**
 * Either list may be absent, and ProgramsV1Adapter then reads it as empty.
 */
export type ProgramsV1Response = GraphQLResponse<{
  programs: { displayPrograms?: DisplayProgramDTO[]; vendorPrograms?: VendorProgramDTO[] };
}>;

interface ChatScheduleLine {
  allDayFlag?: boolean;
  days?: string[];
  daysOfWeekFlag?: boolean;
  fromHour?: string;
  fromMeridiem?: string;
  toHour?: string;
  toMeridiem?: string;
  weekDaysFlag?: boolean;
}

export interface ChatTopicDTO {
  additionalInfo?: { programCode?: string };
  schedule?: string;
  simpleOpenSchedule?: ChatScheduleLine[];
  timeZone?: string;
}

export interface CommercialChatHoursResponse {
  topicsInfo?: ChatTopicDTO[];
}

export interface TolvaChatHoursResponse {
  chatDetails?: {
    chatHours?: {
      /**
       * The day is called scheduledDay here but scheduleDay in ChatHours, so an entry cannot be
       * passed on as it is.
       */
      regularHoursOfOperation?: { closeTime: string; openTime: string; scheduledDay: string; timeZone: string }[];
    };
    topicCode?: string;
  }[];
}

/**
 * Both halves have only optional fields, so an answer of either form fits this type. Check which
 * of topicsInfo and chatDetails is there before reading it.
 */
export type ChatHoursResponse = CommercialChatHoursResponse & TolvaChatHoursResponse;

import type { GraphQLResponse } from '@core/service';

/** Opening hours of a telephone line. */
export interface PhoneHours {
  closes?: string;
  days: string;
  opens?: string;
  timezone?: string;
}

export interface ProgramLinkDTO {
  acctOptions?: string | null;
  analytics?: string | null;
  image?: string | null;
  imageSource?: string | null;
  modalUrl?: string | null;
  ssoError?: string | null;
  ssoParams?: { defaultLink?: string | null; id?: string | null; usePost?: boolean | null } | null;
  ssoType?: string | null;
  ssoVendorName?: string | null;
  text?: string | null;
  type?: string | null;
  url?: string | null;
}

export interface ProgramDTO {
  chatInfo?: {
    analytics?: string | null;
    channelInquiryProgramCd?: string | null;
    channelInquiryProgramDesc?: string | null;
    isChatAvailable?: boolean | null;
  } | null;
  customContentScreen?: string | null;
  description?: string | null;
  detailLinkText?: string | null;
  displayMessage?: { isEnabled?: boolean | null; text?: string | null } | null;
  email?: string | null;
  groupId?: string | null;
  hasDetailScreen?: boolean | null;
  hasMoreContent?: boolean | null;
  id: string;
  /** A file name. `imageSource` tells which store it is in. */
  image?: string | null;
  imageSource?: string | null;
  links?: ProgramLinkDTO[] | null;
  longDescription?: string | null;
  mainLinkAnalytics?: string | null;
  name?: string | null;
  phoneInfo?: { analytics?: string | null; hours?: PhoneHours[] | null; number?: string | null }[] | null;
  title?: string | null;
}

export type ProgramsV2Response = GraphQLResponse<{ programsv2: { programsv2Response: { programs: ProgramDTO[] } } }>;

export interface ProgramIndicators {
  incentiveReward?: string;
  incentiveStatus?: boolean;
  vendorName?: string;
}

/** A program of the older list. Its texts are the app's own. */
export interface DisplayProgramDTO {
  channelInquiryProgramCd?: string;
  channelInquiryProgramDesc?: string;
  displayMessage?: { code?: string; isEnabled?: boolean };
  displayProgramId: string;
  displayProgramNm: string;
  hasLark?: boolean;
  hours?: {
    regularHoursOfOperation: { closeTime?: string; openTime?: string; scheduledDay: string; timeZone?: string }[];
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

export type ProgramsV1Response = GraphQLResponse<{
  programs: { displayPrograms: DisplayProgramDTO[]; vendorPrograms: VendorProgramDTO[] };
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
      regularHoursOfOperation?: { closeTime: string; openTime: string; scheduledDay: string; timeZone: string }[];
    };
    topicCode?: string;
  }[];
}

export type ChatHoursResponse = CommercialChatHoursResponse & TolvaChatHoursResponse;

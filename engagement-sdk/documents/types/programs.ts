/** A link as the editors write it. `ssoType` says how it opens. */
export interface DocumentLink {
  accessibilityLabel?: string;
  additionalParams?: Record<string, unknown>;
  description?: string;
  displayLink?: boolean;
  lnkText?: string;
  planCodeLinkText?: Record<string, string>;
  planCodeUrl?: Record<string, string>;
  ssoSubType?: string;
  ssoType?: string;
  ssoVendorName?: string;
  stateLinkText?: Record<string, string>;
  stateUrls?: Record<string, string>;
  title?: string;
  url?: string;
}

interface ProgramInfoItem extends Pick<
  DocumentLink,
  'additionalParams' | 'description' | 'ssoSubType' | 'ssoType' | 'url'
> {
  /** An `IconNames`. */
  fileIcon?: string;
  /** "pdf" for a document. */
  linkType?: string;
  title: string;
}

export interface ProgramDetailSection {
  bulletList?: string[];
  description?: string;
  excludeStateLob?: string[];
  infoList?: { header: string; infoItems: ProgramInfoItem[] }[];
  note?: string;
  planCodes?: string[];
  postDescription?: string;
  stateLob?: string[];
  title?: string;
}

/** Whether a program has a page, or its first link opens at once. */
export enum ProgramContentType {
  CMS = 'cms',
  Custom = 'custom',
}

export interface ProgramCmsEntry {
  analytics?: object;
  description?: string;
  details?: ProgramDetailSection[];
  displayId?: string;
  /** Holds "{INCENTIVE_REWARD_PLACEHOLDER}". */
  dynamicDescription?: string;
  largeImage?: string;
  planCodeDescription?: Record<string, string>;
  programId: string;
  smallImage?: string;
  ssoLinks?: DocumentLink[];
  stateDescription?: Record<string, string>;
  stateTitle?: Record<string, string>;
  title?: string;
  type: `${ProgramContentType}`;
}

/** The labels of opening hours. */
export interface HoursLabels {
  available247: string;
  available247Overrides?: Record<string, string>;
  closed: string;
  /** By the English name of the day. */
  days: Record<string, string>;
  to: string;
}

export interface ProgramsCmsContent {
  /** The app has words of its own for the days and times. */
  hours?: Pick<HoursLabels, 'available247' | 'available247Overrides'>;
  programs: ProgramCmsEntry[];
  /** How the vendors' programs with a sign-on open. */
  vendorProgramSso?: DocumentLink;
}

export interface CancerCmsContent {
  cancerMenu: { filterList: { label: string }[]; selectorTitle: { header: string } };
  /** One for each entry of the menu. */
  links?: DocumentLink[];
}

export interface PhgCmsContent {
  ageRanges: string[];
}

/** What a student is told before a video visit. */
export interface StudentPvoCmsContent {
  default: {
    labels: {
      analytics: Record<'cancelBtn' | 'continueBtn', { mobile: string }>;
      cancelBtn: string;
      continueBtn: string;
      description: string;
      header: string;
    };
  };
}

/*
 * Turns back-end records and the editors' entries into the programs that the screens show. For
 * each record the entry is found, exchanged for a newer version if there is one, and fitted to the
 * member's state and plan; the program is then built from both. The state is passed in by the
 * caller, whereas the plan, the flags and the image addresses come from the current engagement.
 * Programs whose link the member may not sign on to are left out at the end.
 */
import { Engagement } from '@core/models';

import { EngagementFeatures } from '../../contract';
import { getEngagement } from '../../core/Engagement';
import { getServiceParams } from '../../core/serviceParams';
import {
  type DocumentLink,
  type ProgramCmsEntry,
  ProgramContentType,
  type ProgramDetailSection,
  type ProgramsCmsContent,
} from '../../documents/types/programs';
import { canSignOn } from '../canSignOn';
import { ProgramDetailOverride, programDetailOverrideVersion } from '../data/programIds';
import type {
  ProgramRecord,
  ProgramsAnswer,
  ProgramsResult,
  ProgramUIModel,
  ProgramV2Record,
  VendorProgram,
  VendorProgramRecord,
} from '../data/types';
import { transformHCP, transformHCPDescription } from './houseCalls';

/** Its title is the same in every state. */
const FIXED_TITLE = 'Healthy Pregnancy Program';

/**
 * Typed as plain strings so that includes accepts any program id, not just those of the enum.
 */
const overrides: string[] = Object.values(ProgramDetailOverride);

/**
 * Anything but a non-empty string gives an empty address without asking the host. The parameter is
 * unknown because customImage comes from a link's free-form parameters.
 */
const getImage = (name: unknown): string =>
  typeof name === 'string' && name ? getEngagement().config.getImage(name) : '';

/** The link as the member's state and plan have it. */
function forMember(link: DocumentLink, stateLob: string, planCode = ''): DocumentLink {
  // For the text and the address the plan comes before the state, and the state before the general
  // value; an empty string counts as missing. A link without an address of its own stays without
  // one, even if it has one for the plan.
  const { additionalParams, lnkText, planCodeLinkText, planCodeUrl, stateLinkText, stateUrls, url } = link;
  return {
    ...link,
    ...(additionalParams && {
      additionalParams: {
        ...additionalParams,
        ...(additionalParams.customImage !== undefined && { customImage: getImage(additionalParams.customImage) }),
      },
    }),
    lnkText: planCodeLinkText?.[planCode] || stateLinkText?.[stateLob] || lnkText,
    url: url && (planCodeUrl?.[planCode] || stateUrls?.[stateLob] || url),
  };
}

/** Joins what the back end says of a program with what the editors have written about it. */
export class ProgramsTransformer {
  /**
   * The filter has to follow the mapping, because a program's link comes from the editors' entry
   * and not from the record.
   */
  transformProgramsResponse(cmsContent: ProgramsCmsContent, answer: ProgramsAnswer, stateLob: string): ProgramsResult {
    return {
      displayPrograms: answer.displayPrograms
        .map((record) => this.transformProgram(cmsContent, record, stateLob))
        .filter(({ link }) => canSignOn(link?.subtype)),
      vendorPrograms: answer.vendorPrograms.map((record) => this.transformVendorProgram(record)),
    };
  }

  transformProgramsV2Response(records: ProgramV2Record[]): ProgramUIModel[] {
    return records.map((record) => this.transformProgramsV2(record)).filter(({ link }) => canSignOn(link?.subtype));
  }

  transformProgram(cmsContent: ProgramsCmsContent, record: ProgramRecord, stateLob: string): ProgramUIModel {
    const content = this.getProgramsContent(cmsContent, record, stateLob);
    // Only a custom entry gives the program a link of its own, the first in its list. A cms entry
    // gets a detail page instead, where its links are found in the content.
    const link = content?.type === ProgramContentType.Custom ? content.ssoLinks?.[0] : undefined;
    return {
      analytics: content?.analytics,
      isFeatured: false,
      id: record.displayProgramId,
      title: record.displayProgramNm,
      description: content?.description,
      images: { large: content?.largeImage ?? '', small: content?.smallImage ?? '' },
      detail: content?.details,
      hasProgramDetail: content?.type === ProgramContentType.CMS,
      sso: record.sso,
      hrsProgramCd: record.hrsProgramCd,
      hasLark: record.hasLark,
      content,
      hours: record.hours,
      phone: record.phone,
      channelInquiryProgramCd: record.channelInquiryProgramCd,
      channelInquiryProgramDesc: record.channelInquiryProgramDesc,
      isChatAvailable: record.isChatAvailable,
      staticUrl: this.getProgramStaticUrl(record, content, stateLob),
      displayMessage: {
        isEnabled: record.displayMessage?.isEnabled ?? false,
        code: record.displayMessage?.code ?? '',
      },
      ...(link && {
        link: {
          text: link.lnkText,
          url: link.url,
          type: link.ssoType,
          additionalParams: link.additionalParams,
          subtype: link.ssoSubType,
        },
      }),
    };
  }

  /** A copy of the program's entry, for the member's state and plan. */
  getProgramsContent(
    { programs }: ProgramsCmsContent,
    record: ProgramRecord,
    stateLob: string,
  ): ProgramCmsEntry | undefined {
    const code = record.displayProgramId;
    const { planCode = '' } = getServiceParams();
    const find = (id: string) => programs.find(({ programId }) => programId === id);
    const plain = find(code);
    // The plain entry is required even where a newer version exists: without it the program has no
    // content at all.
    if (!plain) return undefined;

    // For HCP the entry HCP_V2 is taken if the document has it, or else the plain one. The
    // program's own id is then put back, so the version does not show in the content.
    const entry = { ...(find(this.getDetailOverrideProgramVersion(code)) ?? plain), programId: code };
    const hasOverride = this.hasDetailOverride(record);
    const details = hasOverride ? this.detailOverride(record, entry.details ?? []) : entry.details;
    // The rewritten description is only the last choice below; a text for the member's plan or
    // state replaces it.
    const description = hasOverride ? this.descriptionOverride(record, entry) : entry.description;
    // An empty title for the state falls through to the general title, and that to the record's
    // name.
    const ownTitle = entry.stateTitle?.[stateLob] || entry.title || record.displayProgramNm;
    // Without a state the description and the sections stay general, even if a plan is known. The
    // spread comes first so that the fitted values replace the editors'; the shared document
    // itself is not changed.
    return {
      ...entry,
      description: stateLob
        ? entry.planCodeDescription?.[planCode] || entry.stateDescription?.[stateLob] || description
        : description,
      details: stateLob ? this.getStateSpecificDetailsDescription(details, stateLob, planCode) : details,
      largeImage: getImage(entry.largeImage),
      smallImage: getImage(entry.smallImage),
      ssoLinks: entry.ssoLinks?.map((link) => forMember(link, stateLob, planCode)),
      title: record.displayProgramNm === FIXED_TITLE ? FIXED_TITLE : ownTitle,
    };
  }

  getStateSpecificDetailsDescription(
    details: ProgramDetailSection[] | undefined,
    stateLob: string,
    planCode?: string,
  ): ProgramDetailSection[] {
    // A missing list of states or plans sets no limit. A section limited to plans needs a known
    // plan, so for a member in Texas without one it is dropped. An exclusion wins even over a
    // section that names the state.
    return (details ?? []).filter(
      (section) =>
        (section.stateLob?.includes(stateLob) ?? true) &&
        (!section.planCodes || Boolean(planCode && section.planCodes.includes(planCode))) &&
        !section.excludeStateLob?.includes(stateLob),
    );
  }

  /** Takes the entry as `getProgramsContent` gives it. */
  getProgramStaticUrl(
    { staticUrl }: Pick<ProgramRecord, 'staticUrl'>,
    entry: ProgramCmsEntry | undefined,
    stateLob: string,
  ): string | undefined {
    const isOverridden = getEngagement().hasFeature(EngagementFeatures.ENGAGEMENT_CONTENT_URL_OVERRIDE);
    // The editors' address replaces the record's only with the flag on, a known state and a cms
    // entry.
    if (!isOverridden || !stateLob || entry?.type !== ProgramContentType.CMS) return staticUrl;
    const { planCode = '' } = getServiceParams();
    const links = entry.ssoLinks ?? [];
    // The links have already been fitted, so url holds the plan's or the state's address where
    // there is one. A link made for the plan is preferred to one for the state, then comes the
    // first with any address. An empty address falls through to the next choice.
    return (
      links.find(({ planCodeUrl }) => planCodeUrl?.[planCode])?.url ||
      links.find(({ stateUrls }) => stateUrls?.[stateLob])?.url ||
      links.find(({ url }) => url)?.url ||
      staticUrl
    );
  }

  transformProgramsV2({ description, id, image, links, title }: ProgramV2Record): ProgramUIModel {
    // Just the first link counts. Without one the program still gets a link, with neither text nor
    // address.
    const [link] = links ?? [];
    const address = image ? getEngagement().config.getSemImage(image) : '';
    // The record's ssoType becomes the subtype here, while the type is the same for all newer
    // programs. transformProgramsV2Response filters by that subtype.
    return {
      isFeatured: true,
      id,
      title,
      description,
      images: { large: address, small: address },
      hasProgramDetail: false,
      link: {
        analytics: link?.analytics,
        text: link?.text,
        url: link?.url,
        type: Engagement.SsoType.SSO,
        subtype: link?.ssoType,
        additionalParams: { displayProgId: id },
      },
    };
  }

  transformVendorProgram({ hyperlink_text: hyperlinkText, image, ...record }: VendorProgramRecord): VendorProgram {
    // The file name is the hash followed directly by the extension. Without a hash both image
    // fields are left out.
    const url = image?.hash && getEngagement().config.getSemImage(`${image.hash}${image.ext ?? ''}`);
    return { ...record, hyperlinkText, ...(url && { image: { url }, imageUrl: url }) };
  }

  hasDetailOverride({ displayProgramId }: Pick<ProgramRecord, 'displayProgramId'>): boolean {
    return overrides.includes(displayProgramId);
  }

  getDetailOverrideProgramVersion(code: string): string {
    // A program without a version keeps its code, so the look-up finds the plain entry again.
    const version = programDetailOverrideVersion[code];
    return version ? `${code}_${version}` : code;
  }

  /**
   * An id can be among the overrides without being the house calls; its sections then pass through
   * unchanged.
   */
  detailOverride(record: ProgramRecord, details: ProgramDetailSection[]): ProgramDetailSection[] {
    return record.displayProgramId === ProgramDetailOverride.HOUSE_CALL_PROGRAM
      ? transformHCP(record, details)
      : details;
  }

  descriptionOverride(record: ProgramRecord, entry: ProgramCmsEntry): string | undefined {
    return record.displayProgramId === ProgramDetailOverride.HOUSE_CALL_PROGRAM
      ? transformHCPDescription(record, entry)
      : entry.description;
  }
}

/*
 * Supplies the home screen with tiles for the wellness area's programs. A request waits until the
 * area has started and runs in the app's language, then reads the programs, filters them by the
 * enabled features, merges in a second list and maps the result to tiles. Vendor programs take a
 * path of their own, with links worked out from their type and name. A failure on the way is
 * logged and yields an empty list.
 */
import { waitForValue } from '@core/events';
import { watchMember } from '@core/lifecycle';
import { Engagement as Model, isOfEnumType } from '@core/models';
import type { ProgramLink } from '@core/navigation';
import { consoleLog, retry } from '@core/utils';
import type { Program, ProgramsService } from '@sdks/dashboard/contract';
import {
  Engagement,
  filterPrograms,
  mergePrograms,
  type ProgramUIModel,
  readProgramsV2,
  type VendorProgram,
} from '@sdks/engagement';

import { hostService } from '../../business';
import { startState } from './startState';

const { SsoType } = Model;
const isLinkType = isOfEnumType(SsoType);

/**
 * A program without a link gives a tile without a navigation payload. An unknown link type is only
 * logged, and the link goes out with that type unchanged.
 */
function linkOf(program: ProgramUIModel): ProgramLink | undefined {
  const { channelInquiryProgramCd, channelInquiryProgramDesc, link, sso, staticUrl } = program;
  if (!link) return undefined;
  if (!isLinkType(link.type)) consoleLog.warn(`cannot convert unknown link type: ${link.type}`);
  // apiParams stands after the spread, so it replaces an entry of that name in the link. The
  // others survive: { phone: '1' } becomes { phone: '1', apiParams: { … } }.
  return {
    additionalParams: {
      // Telephone numbers and addresses are among them.
      ...link.additionalParams,
      apiParams: {
        programCode: channelInquiryProgramCd ?? '',
        sso,
        staticUrl: staticUrl ?? '',
        topic: channelInquiryProgramDesc ?? '',
      },
    },
    ssoSubType: link.subtype,
    ssoType: link.type,
    url: link.url,
  };
}

function vendorLinkOf({ groupId, link: url, type, vendorName }: VendorProgram): ProgramLink | undefined {
  if (!type) return undefined;
  // Must precede the switch: an EAP vendor of type 'Redirect' would otherwise get a plain web link
  // instead of the sign-on.
  if (vendorName === 'EAP')
    return { additionalParams: { displayProgId: 'EAP' }, ssoSubType: 'eapSSO', ssoType: SsoType.SSO, url };
  switch (type) {
    case 'Redirect':
      return { ssoSubType: 'web', ssoType: SsoType.StaticLink, url };
    case 'app-link':
      return { additionalParams: {}, ssoType: SsoType.AppLink, url };
    case 'SSO':
      return {
        additionalParams: { displayProgId: 'PARTNER', groupId, vendorName },
        ssoSubType: 'tavrinHealthSSO',
        ssoType: SsoType.SSO,
        url,
      };
    // The cases match exactly, so 'sso' in small letters ends here and its tile has no link.
    default:
      return undefined;
  }
}

const toTile = (program: ProgramUIModel): Program => ({
  description: program.description,
  featured: program.isFeatured,
  hasProgramDetail: program.hasProgramDetail,
  id: program.id,
  image: program.images.small,
  ssoNavigationPayload: linkOf(program),
  title: program.title,
});

/**
 * The title doubles as the tile's id, so 'Gym' gets the id 'Gym'. The whole record goes along as
 * programDetails.
 */
const toVendorTile = (program: VendorProgram): Program => ({
  description: program.description,
  featured: false,
  hasProgramDetail: Boolean(program.hasDetailScreen),
  id: program.title,
  image: program.image?.url,
  programDetails: program,
  ssoNavigationPayload: vendorLinkOf(program),
  thirdPartyProgram: true,
  title: program.title,
});

/** The area starts behind the home screen, and follows a change of language a moment after it. */
async function getServices(language: string) {
  // Taken before the first wait, so that a member who leaves during it is noticed afterwards.
  const hasLeft = watchMember();
  // Ends on 'failed' as well as on 'started', so a request does not hang when the area could not
  // start. The next check tells the two apart.
  await waitForValue(startState, (start) => start !== 'waiting');
  if (hasLeft() || startState.getValue() === 'failed' || !Engagement.instance)
    throw new Error('The wellness area has not been started');
  // The app's language changes first. Without this wait a request for ES could be answered by
  // services still set to EN, so they are also read only afterwards.
  await waitForValue(Engagement.instance.dynamicConfig, (config) => config.language === language);
  return Engagement.instance.services.getValue();
}

/** The home screen's programs. It does without them when they cannot be read. */
async function getPrograms(
  language: string,
  enabledFeatures: ReadonlySet<string>,
  { prioritizeThirdyParty }: Parameters<ProgramsService['getPrograms']>[0],
): Promise<Program[]> {
  // Covers the waiting as well as the reading, so an area that failed to start also leads to the
  // empty list.
  try {
    // Stands outside the retry: a failed start is not tried again, whereas the content and the
    // programs are both read anew on each attempt.
    const { programsContentService, programsService } = await getServices(language);
    // The home screen keeps what it is given, so a short disturbance must not leave it without.
    const all = await retry({ maxAttempts: 3 }, async () =>
      programsService.getPrograms(await programsContentService.getContent()),
    );
    const result = filterPrograms(all, enabledFeatures);
    const tiles = mergePrograms(result, await readProgramsV2(programsService, enabledFeatures)).map(toTile);
    // Vendor tiles come first or not at all: with vendor Gym and program A the ids are Gym, A when
    // the flag is set, and just A when it is not.
    return prioritizeThirdyParty ? [...result.vendorPrograms.map(toVendorTile), ...tiles] : tiles;
  } catch (error) {
    consoleLog.warn('Could not read the programs for the home screen', error);
    return [];
  }
}

export const getProgramsService = hostService((businessContext): ProgramsService => ({
  // Language and features are read at each call, so a request after a change of language asks for
  // the new one.
  getPrograms: (options) =>
    getPrograms(businessContext.state.current.appLanguage, businessContext.enabledFeatures, options),
}));

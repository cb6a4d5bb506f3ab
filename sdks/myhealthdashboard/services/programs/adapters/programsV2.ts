/*
 * Loads the programs of the second generation with a GraphQL query of its own and completes each
 * one for the screens. Most fields pass through as they come. Two are derived: the hours are
 * lifted out of the telephone entry, and the picture's file name becomes a full address built from
 * base paths in the context.
 */
import { AbstractGraphQLAdapter, findList } from '@core/service';

import type { DashboardServiceContext } from '../../serviceContext';
import type { Program } from '../types';
import type { ProgramDTO, ProgramsV2Response } from '../wire';

export class ProgramsV2Adapter extends AbstractGraphQLAdapter<DashboardServiceContext> {
  protected readonly gqlTemplate = `query {
  programsv2(allPrograms: true) {
    programsv2Response {
      programs {
        id title name description longDescription email groupId image imageSource customContentScreen hasDetailScreen
        hasMoreContent mainLinkAnalytics detailLinkText
        displayMessage { isEnabled text }
        chatInfo { isChatAvailable analytics channelInquiryProgramDesc channelInquiryProgramCd }
        phoneInfo { number analytics hours { days opens closes timezone } }
        links {
          analytics text url type ssoType modalUrl image imageSource ssoError ssoVendorName acctOptions
          ssoParams { id usePost defaultLink }
        }
      }
    }
  }
}`;

  transformRequest() {
    return this.transformToGraphQL({});
  }

  transformResponse({ data }: ProgramsV2Response): { programs: Program[] } {
    if (!data) throw new Error('The programs list has no data');
    // The derived fields follow the spread so that they win over the raw ones. The hours come from
    // the first telephone entry alone.
    return {
      programs: findList(data.programsv2.programsv2Response, 'programs').map((program) => ({
        ...program,
        hours: program.phoneInfo?.[0]?.hours ?? [],
        image: this.getImageSource(program),
      })),
    };
  }

  getImageSource({ id, image, imageSource }: ProgramDTO): string {
    // This error leaves the map in transformResponse, so one program without a picture fails the
    // whole list.
    if (!image) throw new Error(`Program image source is not defined for program: ${id}`);
    const { damImageBasePath, imageBasePath, semImageBasePath } = this.context;
    // For "a.png" the source "Wcs" gives damImageBasePath followed by "lg_a.png", and "Sem" gives
    // semImageBasePath followed by "a.png". Other values, and a missing one, fall to
    // imageBasePath.
    if (imageSource === 'Wcs') return `${damImageBasePath}lg_${image}`;
    return `${imageSource === 'Sem' ? semImageBasePath : imageBasePath}${image}`;
  }
}

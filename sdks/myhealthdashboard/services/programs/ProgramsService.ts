/*
 * Loads the member's programs and chat hours, with adapters shaping the requests for programs and
 * the answers. The older and newer program lists come from separate endpoints: `getAllPrograms`
 * joins them, while `getProgramDetail` needs just the older one, for the indicators that go with a
 * program's texts. Whoever constructs the service chooses the chat hours adapter, since the
 * answers differ in form from line to line.
 */
import { mappedCache } from '@core/cache';
import { onNotFound } from '@core/errors';
import { AbstractService } from '@core/service';

import type { DashboardServiceContext } from '../serviceContext';
import type { ChatHoursAdapter } from './adapters/chatHours';
import { ProgramDetailAdapter } from './adapters/programDetail';
import { ProgramsV1Adapter } from './adapters/programsV1';
import { ProgramsV2Adapter } from './adapters/programsV2';
import { GET_CHAT_HOURS, GET_PROGRAMS_V1, GET_PROGRAMS_V2 } from './endpoints';
import type { ChatHours, Program, ProgramDetailContent, ProgramsV1Result } from './types';
import type { VendorProgramDTO } from './wire';

/** Whether the back end may answer from its own cache. */
interface ListOptions {
  cached?: boolean;
}

/** The member's wellness, coaching and partner programs. */
export class ProgramsService extends AbstractService<DashboardServiceContext> {
  private readonly adapters;

  constructor(context: DashboardServiceContext, adapters: { chatHours: ChatHoursAdapter }) {
    super(context);
    // The passed adapters are spread last so that they win over the defaults. `chatHours` has no
    // default, so it must be passed.
    this.adapters = { ...ProgramsService.getDefaultAdapters(context), ...adapters };
  }

  static getDefaultAdapters(context: DashboardServiceContext) {
    return {
      programDetail: new ProgramDetailAdapter(context),
      programsV1: new ProgramsV1Adapter(context),
      programsV2: new ProgramsV2Adapter(context),
    };
  }

  @mappedCache
  async getProgramsV1({ cached = true }: ListOptions = {}): Promise<ProgramsV1Result> {
    const endpoint = GET_PROGRAMS_V1.setParams({ op: 'programs', cached });
    const body = await this.serviceProvider.callService(endpoint, this.adapters.programsV1.transformRequest());
    return this.adapters.programsV1.transformResponse(body);
  }

  @mappedCache
  async getProgramsV2({ cached = true }: ListOptions = {}): Promise<{ programs: Program[] }> {
    const endpoint = GET_PROGRAMS_V2.setParams({ op: 'programsv2', cached });
    const body = await this.serviceProvider.callService(endpoint, this.adapters.programsV2.transformRequest());
    return this.adapters.programsV2.transformResponse(body);
  }

  /** Both lists; a program on both is the newer list's. */
  async getAllPrograms({ cached = true }: ListOptions = {}): Promise<{
    programs: Program[];
    vendorPrograms: VendorProgramDTO[];
  }> {
    // Both requests run at once. A failure of the newer list counts as an empty list, but a
    // failure of the older one rejects the whole call.
    const [v1, v2] = await Promise.all([
      this.getProgramsV1({ cached }),
      this.getProgramsV2({ cached }).catch((): { programs: Program[] } => ({ programs: [] })),
    ]);
    const newerIds = new Set(v2.programs.map(({ id }) => id));
    // With A and B on the newer list and B and C on the older, C alone is left here, and the
    // result is A, B, C. Comparing by id works across the lists because both adapters give their
    // programs an `id`.
    const olderOnes = v1.programs.filter(({ id }) => !newerIds.has(id));
    return { programs: [...v2.programs, ...olderOnes], vendorPrograms: v1.vendorPrograms };
  }

  async getProgramDetail(programId: string): Promise<ProgramDetailContent | null> {
    const content = this.context.content.programs[programId];
    // Without texts there is nothing to show, so this returns before any request is made.
    if (!content) return null;
    const { displayPrograms } = await this.getProgramsV1({ cached: true });
    // The member's list may lack this program even though there are texts for it; the adapter then
    // gets undefined indicators.
    const program = displayPrograms.find(({ displayProgramId }) => displayProgramId === programId);
    return this.adapters.programDetail.transformResponse(content, programId, program?.indicators);
  }

  async getChatHours(topic: string): Promise<ChatHours[]> {
    try {
      // The await has to stay inside the try, or a rejected request would bypass the catch.
      const body = await this.serviceProvider.callService(GET_CHAT_HOURS.setParams({ mbrUid: this.mbrUid }));
      return this.adapters.chatHours.transformResponse(body, topic);
    } catch (error) {
      // An answer of "not found" becomes an empty list, while another failure, such as a 500,
      // still rejects.
      return onNotFound<ChatHours[]>([])(error);
    }
  }
}

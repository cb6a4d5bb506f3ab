/*
 * Reads the member's programs and the newer list over GraphQL and hands them on in the form the
 * screens use. The raw answers are cached by member, while filtering and transforming run again on
 * each call, so another document or state takes effect without a new request. Looking up a single
 * program also adds its telephone and chat hours, for which the host may be asked.
 */
import { PROGRAMS_QUERY } from '@sdks/myhealthdashboard/contract';

import type { RequestOptions } from '../../clients/createApi';
import { GenericGraphqlApi } from '../../clients/GenericGraphqlApi';
import { getEngagement } from '../../core/Engagement';
import { getServiceParams } from '../../core/serviceParams';
import type { ChatHours, ServiceParams, ServiceScope } from '../../core/types';
import type { ProgramsCmsContent } from '../../documents/types/programs';
import { getOrSet } from '../../utils/getOrSet';
import type {
  ProgramHours,
  ProgramHoursLabel,
  ProgramRecord,
  ProgramsAnswer,
  ProgramsResult,
  ProgramUIModel,
  ProgramV2Record,
  VendorProgram,
} from '../data/types';
import { getHoursLabels, transformHours } from './hours';
import type { ProgramsTransformer } from './ProgramsTransformer';

const PROGRAMS_V2_QUERY = `query {
  programsv2(allPrograms: true) {
    programsv2Response { programs { id title description image links { analytics text url ssoType } } }
  }
}`;

interface ProgramsData {
  programs: Partial<ProgramsAnswer>;
}

interface ProgramsV2Data {
  programsv2?: { programsv2Response?: { programs?: ProgramV2Record[] } };
}

/** The member's programs, with the editors' texts. */
export class ProgramsService {
  /**
   * Holds promises, not results, so that calls made while a request is under way share it.
   */
  readonly programs = new Map<string, Promise<ProgramsAnswer>>();
  /** The hours of each chat, by its code. */
  readonly items = new Map<string, Promise<ChatHours[]>>();
  readonly programsV2 = new Map<string, Promise<ProgramV2Record[]>>();
  private readonly graphqlApi: GenericGraphqlApi;
  private readonly serviceParams: ServiceParams;

  constructor(
    { fetchApi, language, serviceParams }: ServiceScope,
    readonly programsTransformer: ProgramsTransformer,
  ) {
    this.serviceParams = serviceParams;
    this.graphqlApi = new GenericGraphqlApi({ basePath: serviceParams.basePath, language }, fetchApi);
  }

  /** Those about which the editors have written. */
  async getPrograms(
    cmsContent: ProgramsCmsContent,
    requestOptions?: RequestOptions,
    cached = true,
  ): Promise<ProgramsResult> {
    const answer = await this.callProgramsService(requestOptions, cached);
    // Filtered before the transformation, so every program that is transformed has an entry of the
    // editors.
    const displayPrograms = this.getContentSupportedPrograms(answer.displayPrograms, cmsContent);
    // Read at each call, unlike the member id in read, which comes from the scope given to the
    // constructor.
    const { stateLob } = getServiceParams();
    return this.programsTransformer.transformProgramsResponse(cmsContent, { ...answer, displayPrograms }, stateLob);
  }

  async getProgramsV2(requestOptions?: RequestOptions, cached = true): Promise<ProgramUIModel[]> {
    return this.programsTransformer.transformProgramsV2Response(
      await this.callProgramsV2Service(requestOptions, cached),
    );
  }

  async getSelectedProgram(
    programId: string,
    cmsContent: ProgramsCmsContent,
    requestOptions?: RequestOptions,
    cached = true,
  ): Promise<ProgramUIModel | undefined> {
    const { displayPrograms } = await this.getPrograms(cmsContent, requestOptions, cached);
    const program = displayPrograms.find(({ id }) => id === programId);
    // Hours are added only to the chosen program, so listing the programs never asks the host for
    // chat hours. An unknown id gives undefined.
    return program && this.getProgramContactDetails(program, cmsContent);
  }

  /** By its title or its vendor's code. */
  async getVendorSelectedProgram(
    key: string,
    cmsContent: ProgramsCmsContent,
    requestOptions?: RequestOptions,
    cached = true,
  ): Promise<VendorProgram | undefined> {
    const { vendorPrograms } = await this.getPrograms(cmsContent, requestOptions, cached);
    return vendorPrograms.find(({ title, vendorCode }) => title === key || vendorCode === key);
  }

  getContentSupportedPrograms(records: ProgramRecord[], { programs }: ProgramsCmsContent): ProgramRecord[] {
    const ids = new Set(programs.map(({ programId }) => programId));
    // Keeps the back end's order, on which mergePrograms depends when it features the first
    // program.
    return records.filter(({ displayProgramId }) => ids.has(displayProgramId));
  }

  getProgramPhoneHours(
    hours: ProgramHours | undefined,
    cmsContent: ProgramsCmsContent,
  ): ProgramHoursLabel[] | undefined {
    return transformHours(hours?.regularHoursOfOperation, getServiceParams().stateLob, getHoursLabels(cmsContent));
  }

  /** Nothing for a program without a chat. A chat keeps the hours of the telephone, where there are any. */
  async getChatHours(
    { channelInquiryProgramCd: code, hours, isChatAvailable }: ProgramUIModel,
    cmsContent: ProgramsCmsContent | undefined,
  ): Promise<ProgramHoursLabel[] | undefined> {
    if (!code || !isChatAvailable || !cmsContent) return undefined;
    // An empty list of telephone hours counts as none, and the host is asked instead, once for
    // each code as long as its answer is cached.
    const schedule = hours?.regularHoursOfOperation?.length
      ? hours.regularHoursOfOperation
      : await getOrSet(this.items, code, () => getEngagement().getChatHours(code));
    // A chat whose hours are unknown gives an empty list, which keeps it apart from undefined, the
    // sign of no chat.
    return transformHours(schedule, getServiceParams().stateLob, getHoursLabels(cmsContent)) ?? [];
  }

  async getProgramContactDetails(program: ProgramUIModel, cmsContent: ProgramsCmsContent): Promise<ProgramUIModel> {
    const phoneHours = this.getProgramPhoneHours(program.hours, cmsContent) ?? [];
    return { ...program, phoneHours, chatHours: await this.getChatHours(program, cmsContent) };
  }

  private callProgramsService(options: RequestOptions | undefined, cached: boolean): Promise<ProgramsAnswer> {
    return this.read(this.programs, cached, async () => {
      // The answer is as the query names it.
      const { programs } = (await this.query(PROGRAMS_QUERY, options)) as ProgramsData;
      // A list that the answer leaves out becomes empty, so the filter and the transformer need no
      // check.
      const { displayPrograms = [], vendorPrograms = [] } = programs;
      return { displayPrograms, vendorPrograms };
    });
  }

  private callProgramsV2Service(options: RequestOptions | undefined, cached: boolean): Promise<ProgramV2Record[]> {
    return this.read(this.programsV2, cached, async () => {
      const { programsv2 } = (await this.query(PROGRAMS_V2_QUERY, options)) as ProgramsV2Data;
      // Each missing layer counts as an empty list, not as a failure.
      return programsv2?.programsv2Response?.programs ?? [];
    });
  }

  private query(query: string, options?: RequestOptions): Promise<unknown> {
    return this.graphqlApi.query(this.serviceParams.serviceEndpointPaths.programsGraphql, query, undefined, options);
  }

  private read<Answer>(
    cache: Map<string, Promise<Answer>>,
    cached: boolean,
    load: () => Promise<Answer>,
  ): Promise<Answer> {
    const { mbrUid } = this.serviceParams;
    // Drops just this member's entry. The fresh answer is cached in its place, so later cached
    // calls get it too.
    if (!cached) cache.delete(mbrUid);
    return getOrSet(cache, mbrUid, load);
  }
}

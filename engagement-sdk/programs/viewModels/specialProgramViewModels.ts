/*
 * Holds the view models of three special program screens: cancer, PHG and the student PVO modal.
 * Each one's load delegates to a single read that fetches content and returns the next piece of
 * state, including the first choice preselected where the screen has a menu. The press handlers
 * then only replace the selection. The cancer screen also turns a selected option into a document
 * link and hands it to single sign-on.
 */
import type { EngagementRoutes } from '../../contract';
import { AbstractViewModel, type LoadingState } from '../../core/AbstractViewModel';
import type { RouteParams } from '../../core/types';
import type {
  CancerCmsContent,
  DocumentLink,
  PhgCmsContent,
  StudentPvoCmsContent,
} from '../../documents/types/programs';
import type { ProgramUIModel, SsoNavigationPayload } from '../data/types';
import { getProgramSsoPayload, toPayload } from '../ssoPayloads';

export interface CancerOption {
  label: string;
  /** 0 is the prompt. */
  value: number;
}

interface CancerState extends LoadingState {
  cancerOptions: CancerOption[];
  cmsContent?: CancerCmsContent;
  program?: ProgramUIModel;
  selectedCancerOption?: CancerOption;
}

export class CancerProgramViewModel extends AbstractViewModel<CancerState> {
  getInitialState(): CancerState {
    return { cancerOptions: [], loading: true };
  }

  load(programId?: string): Promise<boolean> {
    return this.getPrograms(programId);
  }

  /**
   * The default applies only when the id is undefined. Both contents are awaited before the
   * program is requested, because the programs content is one of its arguments.
   */
  getPrograms(programId = 'CAN'): Promise<boolean> {
    return this.read(async () => {
      const { cancerContentService, programsContentService, programsService } = this.services;
      const cmsContent = await cancerContentService.getContent();
      const program = await programsService.getSelectedProgram(programId, await programsContentService.getContent());
      const { filterList, selectorTitle } = cmsContent.cancerMenu;
      // The prompt is put in front so that the array index can serve as the value. With filter
      // labels A and B the options are prompt 0, A 1 and B 2.
      const labels = [selectorTitle.header, ...filterList.map(({ label }) => label)];
      const cancerOptions = labels.map((label, value) => ({ label, value }));
      return { cancerOptions, cmsContent, program, selectedCancerOption: cancerOptions[0] };
    });
  }

  onPressCancerOption(option: CancerOption | undefined): void {
    this.setState({ selectedCancerOption: option });
  }

  onPressViewCancerOption(option: CancerOption | undefined, links: DocumentLink[]): void {
    // Subtracting one undoes the shift caused by the prompt: option 2 opens links[1]. The prompt,
    // or no option, gives index -1 and so no link, and nothing happens. The links must be in the
    // same order as the filter list.
    const link = links[(option?.value ?? 0) - 1];
    if (link) this.handleSsoLinks(toPayload(link));
  }

  handleSsoLinks(link: SsoNavigationPayload, program?: ProgramUIModel): void {
    this.engagement.ssoNavigate(getProgramSsoPayload(link, program));
  }
}

interface AgeRange {
  label: string;
  value: string;
}

interface PhgState extends LoadingState {
  ageRanges: AgeRange[];
  cmsContent?: PhgCmsContent;
  selectedAgeRange?: AgeRange;
  selectedGender?: string;
}

export class PhgProgramViewModel extends AbstractViewModel<PhgState> {
  getInitialState(): PhgState {
    return { ageRanges: [], loading: true };
  }

  load(): Promise<boolean> {
    return this.getPrograms();
  }

  getPrograms(): Promise<boolean> {
    return this.read(async () => {
      const cmsContent = await this.services.phgContentService.getContent();
      // Content without age ranges gives an empty list, which leaves the selected range undefined.
      // The text serves as both label and value.
      const ageRanges = (cmsContent.ageRanges ?? []).map((text) => ({ label: text, value: text }));
      // The selections are part of what every load returns, so loading again puts back the first
      // range and 'Female' in place of the member's choices.
      return { ageRanges, cmsContent, selectedAgeRange: ageRanges[0], selectedGender: 'Female' };
    });
  }

  navigateTo(route: EngagementRoutes, params?: RouteParams): void {
    this.navigate(route, { params });
  }

  onPressGender(gender: string): void {
    this.setState({ selectedGender: gender });
  }

  onPressAge(range: AgeRange | undefined): void {
    this.setState({ selectedAgeRange: range });
  }
}

interface StudentPVOState extends LoadingState {
  content?: StudentPvoCmsContent;
}

export class StudentPVOViewModel extends AbstractViewModel<StudentPVOState> {
  getInitialState(): StudentPVOState {
    return { loading: true };
  }

  load(): Promise<boolean> {
    return this.getContent();
  }

  getContent(): Promise<boolean> {
    return this.read(async () => ({ content: await this.services.studentPvoService.getContent() }));
  }
}

import { consoleLog } from '@core/utils';

import type { EngagementRoutes } from '../../contract';
import { AbstractViewModel } from '../../core/AbstractViewModel';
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

interface CancerState {
  cancerOptions: CancerOption[];
  cmsContent?: CancerCmsContent;
  error?: unknown;
  loading: boolean;
  program?: ProgramUIModel;
  selectedCancerOption?: CancerOption;
}

export class CancerProgramViewModel extends AbstractViewModel<CancerState> {
  getInitialState(): CancerState {
    return { cancerOptions: [], error: undefined, loading: true };
  }

  load(programId?: string): Promise<void> {
    return this.getPrograms(programId);
  }

  async getPrograms(programId = 'CAN'): Promise<void> {
    this.setState({ error: undefined, loading: true });
    try {
      const { cancerContentService, programsContentService, programsService } = this.services;
      const cmsContent = await cancerContentService.getContent();
      this.setState({ cmsContent });
      const program = await programsService.getSelectedProgram(programId, await programsContentService.getContent());
      const { filterList, selectorTitle } = cmsContent.cancerMenu;
      const labels = [selectorTitle.header, ...filterList.map(({ label }) => label)];
      const cancerOptions = labels.map((label, value) => ({ label, value }));
      this.setState({ cancerOptions, program, selectedCancerOption: cancerOptions[0] });
    } catch (error) {
      consoleLog.error('Could not read the cancer program', error);
      this.setState({ error });
    } finally {
      this.setState({ loading: false });
    }
  }

  onPressCancerOption(option: CancerOption | undefined): void {
    this.setState({ selectedCancerOption: option });
  }

  onPressViewCancerOption(option: CancerOption | undefined, links: DocumentLink[]): void {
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

interface PhgState {
  ageRanges: AgeRange[];
  cmsContent?: PhgCmsContent;
  error?: unknown;
  loading: boolean;
  selectedAgeRange?: AgeRange;
  selectedGender?: string;
}

export class PhgProgramViewModel extends AbstractViewModel<PhgState> {
  getInitialState(): PhgState {
    return { ageRanges: [], error: undefined, loading: true };
  }

  load(): Promise<void> {
    return this.getPrograms();
  }

  async getPrograms(): Promise<void> {
    this.setState({ error: undefined, loading: true });
    try {
      const cmsContent = await this.services.phgContentService.getContent();
      const ageRanges = (cmsContent.ageRanges ?? []).map((text) => ({ label: text, value: text }));
      this.setState({ ageRanges, cmsContent, selectedAgeRange: ageRanges[0], selectedGender: 'Female' });
    } catch (error) {
      this.setState({ error });
    } finally {
      this.setState({ loading: false });
    }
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

interface StudentPVOState {
  content?: StudentPvoCmsContent;
  error?: unknown;
}

export class StudentPVOViewModel extends AbstractViewModel<StudentPVOState> {
  getInitialState(): StudentPVOState {
    return { error: undefined };
  }

  load(): Promise<void> {
    return this.getContent();
  }

  async getContent(): Promise<void> {
    try {
      this.setState({ content: await this.services.studentPvoService.getContent() });
    } catch (error) {
      this.setState({ error });
    }
  }
}

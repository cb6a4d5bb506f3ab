import { Engagement } from '@core/models';
import { consoleLog } from '@core/utils';

import type { AssessmentRecommendations } from '../../clients/RecommendationsApi';
import { EngagementFeatures, EngagementRoutes } from '../../contract';
import { AbstractViewModel } from '../../core/AbstractViewModel';
import type { PostAssessmentCmsContent } from '../../documents/types/news';
import type { ProgramUIModel, VendorProgram } from '../../programs/data/types';
import type { PlanEntry, RecommendedItem } from './items';
import type { RecommendedTopic } from './RecommendationTransformer';

type Assessment = AssessmentRecommendations['signals']['assessments'][number];

interface LoadRecord<Data> {
  data: Data;
  error: unknown;
  loaded: boolean;
  loading: boolean;
  showError: boolean;
}

interface Programs {
  programs: ProgramUIModel[];
  vendorPrograms: VendorProgram[];
}

interface Links {
  actionPlans: LoadRecord<PlanEntry[]>;
  programs: LoadRecord<Partial<Programs>>;
  topics: LoadRecord<RecommendedTopic[]>;
}

interface SummaryState {
  apiError?: unknown;
  apiLoading: boolean;
  assessments: { data: Assessment[]; retakeAssessment: boolean };
  postAssessmentDetails: Partial<PostAssessmentCmsContent>;
  recommendationLink: Links;
  recommendations: LoadRecord<Partial<AssessmentRecommendations>>;
}

const emptyRecord = <Data>(data: Data): LoadRecord<Data> => ({
  data,
  error: {},
  loaded: false,
  loading: false,
  showError: false,
});

const idsOf = (recommended?: { recommendations: { id: string }[] }) =>
  recommended?.recommendations.map(({ id }) => id) ?? [];

export class PostAssessmentSummaryViewModel extends AbstractViewModel<SummaryState> {
  /** Counts the resets: what was asked for before the last one belongs to another summary. */
  private visit = 0;

  getInitialState(): SummaryState {
    return {
      apiLoading: false,
      assessments: { data: [], retakeAssessment: false },
      postAssessmentDetails: {},
      recommendationLink: { actionPlans: emptyRecord([]), programs: emptyRecord({}), topics: emptyRecord([]) },
      recommendations: emptyRecord({}),
    };
  }

  reset(): void {
    this.visit++;
    this.setState({ ...this.getInitialState(), apiError: undefined });
  }

  async loadContent(): Promise<void> {
    this.setState({ apiError: undefined, apiLoading: true });
    try {
      this.setState({ postAssessmentDetails: await this.services.postAssessment.getContent() });
    } catch (apiError) {
      consoleLog.warn('Could not read the texts of the summary', apiError);
      this.setState({ apiError });
    } finally {
      this.setState({ apiLoading: false });
    }
  }

  /** The recommendations for a questionnaire's answers, and then the topics that they name. */
  async loadRecommendations(questionnaireId: string): Promise<void> {
    const { visit } = this;
    const { assessments, recommendations } = this.getInitialState();
    this.setState({ assessments });
    await this.load(
      recommendations,
      async () => {
        const { recommendationsContentService } = this.services;
        const answer = await recommendationsContentService.getRecommendations(this.mbrUid, questionnaireId);
        // Without its list the answer would look like one that recommends nothing.
        if (!Array.isArray(answer.signals.assessments)) throw new Error('The recommendations are not a list');
        return answer;
      },
      (record) => this.setState({ recommendations: record }),
    );
    if (visit !== this.visit) return;
    const { respCd = '', signals } = this.state.recommendations.data;
    if (!signals) return;
    const data = signals.assessments;
    this.setState({
      assessments: { data, retakeAssessment: data.length === 0 || Engagement.RETAKE_CODES.includes(respCd) },
    });
    await this.loadTopics();
  }

  loadTopics(): Promise<void> {
    const topicIds = this.generateTopicIds();
    return this.loadLink('topics', async () =>
      topicIds.length > 0 ? this.services.recommendationsContentService.getRecommendationTopics({ topicIds }) : [],
    );
  }

  loadActionPlans(): Promise<void> {
    return this.loadLink('actionPlans', async () => {
      const { actionPlans } = await this.services.actionPlansService.fetchWcs();
      if (!Array.isArray(actionPlans)) throw new Error('The action plans are not a list');
      return actionPlans;
    });
  }

  async loadPrograms(): Promise<void> {
    await this.loadLink('programs', async () => {
      const { programsContentService, programsService } = this.services;
      const content = await programsContentService.getContent();
      const { displayPrograms, vendorPrograms } = await programsService.getPrograms(content);
      const newer = this.engagement.hasFeature(EngagementFeatures.PROGRAMS_V2)
        ? await programsService.getProgramsV2()
        : [];
      return { programs: [...newer, ...displayPrograms], vendorPrograms };
    });
    // The editors' texts may have come incomplete. The next attempt reads them anew.
    if (this.state.recommendationLink.programs.showError) this.services.programsContentService.cache.content.clear();
  }

  /** Those that have something to tell and to recommend. */
  getAssessments(): Assessment[] {
    return this.state.assessments.data.filter(({ assets = {}, content }) => {
      const groups = [assets.products, assets.topics, assets.action_plans];
      return content && groups.some((group) => idsOf(group).length > 0);
    });
  }

  /** What an assessment recommends, as far as the member can open it. */
  getItems({ assets = {} }: Assessment): RecommendedItem[] {
    const { actionPlans, programs, topics } = this.state.recommendationLink;
    const find = <Item>(ids: string[], items: Item[], idOf: (item: Item) => string) =>
      ids.flatMap((id) => items.find((item) => idOf(item) === id) ?? []);
    return [
      ...find(idsOf(assets.action_plans), actionPlans.data, ({ id }) => id).map(
        (plan) => ({ ...plan, assetType: 'action_plans' }) as const,
      ),
      ...find(idsOf(assets.products), programs.data.programs ?? [], ({ id }) => id).map(
        (program) => ({ ...program, assetType: 'products' }) as const,
      ),
      ...find(idsOf(assets.topics), topics.data, ({ topicId }) => topicId).map(
        (topic) => ({ ...topic, assetType: 'topics' }) as const,
      ),
    ];
  }

  navigateToWelcomeScreen(questionnaireId: string): void {
    this.navigate(EngagementRoutes.QUESTIONNAIRE_WELCOME_VIEW, { params: { questionnaireId } });
  }

  private generateTopicIds(): string[] {
    const assessments = this.state.recommendations.data.signals?.assessments ?? [];
    return [...new Set(assessments.flatMap(({ assets }) => idsOf(assets?.topics)))];
  }

  private loadLink<Name extends keyof Links>(name: Name, ask: () => Promise<Links[Name]['data']>): Promise<void> {
    const initial: LoadRecord<Links[Name]['data']> = this.getInitialState().recommendationLink[name];
    return this.load(initial, ask, (record) =>
      this.setState({ recommendationLink: { ...this.state.recommendationLink, [name]: record } }),
    );
  }

  /** Every load goes this way, and none fails its caller. */
  private async load<Data>(
    initial: LoadRecord<Data>,
    ask: () => Promise<Data>,
    keep: (record: LoadRecord<Data>) => void,
  ): Promise<void> {
    const { visit } = this;
    const end = (outcome: Partial<LoadRecord<Data>>) => {
      if (visit === this.visit) keep({ ...initial, ...outcome, loaded: true });
    };
    keep({ ...initial, loading: true });
    try {
      end({ data: await ask() });
    } catch (error) {
      consoleLog.warn('Could not load a part of the summary', error);
      end({ error, showError: true });
    }
  }
}

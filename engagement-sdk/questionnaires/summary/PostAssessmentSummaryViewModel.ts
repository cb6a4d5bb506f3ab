/*
 * Loads what the summary page shows and joins it: the recommendations name ids, and the action
 * plans, programs and topics supply the items behind them. Each source has its own record in the
 * state, so one can fail while the others stay usable. Only the topics depend on an earlier
 * answer, as their ids come from the recommendations. A reset should precede the loads for another
 * questionnaire, so that neither old data nor late answers get into the new summary.
 */
import { Engagement } from '@core/models';

import type { AssessmentRecommendations } from '../../clients/RecommendationsApi';
import { EngagementFeatures, EngagementRoutes } from '../../contract';
import type { ApiState } from '../../core/AbstractViewModel';
import { hasFailed } from '../../core/ApiFailure';
import { ApiViewModel } from '../../core/ApiViewModel';
import type { PostAssessmentCmsContent } from '../../documents/types/news';
import type { ProgramUIModel, VendorProgram } from '../../programs/data/types';
import type { PlanEntry, RecommendedItem } from './items';
import type { RecommendedTopic } from './RecommendationTransformer';

type Assessment = NonNullable<AssessmentRecommendations['signals']>['assessments'][number];

/** The answers are too old, or there are none, to recommend anything by. */
const asksForRetake = ({ respCd = '' }: Partial<AssessmentRecommendations>) => Engagement.RETAKE_CODES.includes(respCd);

/**
 * Begins with all flags false, has loading set while a request runs, and ends with loaded set.
 * Loaded means settled, not successful: after a failure it is true together with showError, and
 * data is back at its initial value.
 */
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

interface SummaryState extends ApiState {
  assessments: { data: Assessment[]; retakeAssessment: boolean };
  postAssessmentDetails: Partial<PostAssessmentCmsContent>;
  recommendationLink: Links;
  recommendations: LoadRecord<Partial<AssessmentRecommendations>>;
}

/**
 * The error starts as an empty object, which is truthy, so showError is the field to test for a
 * failure.
 */
const emptyRecord = <Data>(data: Data): LoadRecord<Data> => ({
  data,
  error: {},
  loaded: false,
  loading: false,
  showError: false,
});

/**
 * A missing group and a group without a list both give an empty array, so callers can count or
 * walk the result without checks.
 */
const idsOf = (recommended?: { recommendations?: { id: string }[] }) =>
  recommended?.recommendations?.map(({ id }) => id) ?? [];

export class PostAssessmentSummaryViewModel extends ApiViewModel<SummaryState> {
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
    // What was asked for before belongs to another summary.
    this.dropLoads();
    // The initial state has no apiError, so an earlier one would survive the merge if it weren't
    // cleared by name.
    this.setState({ ...this.getInitialState(), apiError: undefined });
  }

  loadContent(): Promise<boolean> {
    return this.read(async () => ({ postAssessmentDetails: await this.services.postAssessment.getContent() }));
  }

  /** The recommendations for a questionnaire's answers, and then the topics that they name. */
  async loadRecommendations(questionnaireId: string): Promise<void> {
    const { assessments, recommendations } = this.getInitialState();
    // Empties the old sections and withdraws the retake offer at once, before the new answer is
    // there.
    this.setState({ assessments });
    const isLatest = await this.load(
      'recommendations',
      recommendations,
      async () => {
        const { recommendationsContentService } = this.services;
        const answer = await recommendationsContentService.getRecommendations(this.mbrUid, questionnaireId);
        // Without its list the answer would look like one that recommends nothing.
        if (!asksForRetake(answer) && !Array.isArray(answer.signals?.assessments))
          throw new Error('The recommendations are not a list');
        return answer;
      },
      (record) => this.setState({ recommendations: record }),
    );
    // An overtaken or dropped call ends here. Going on would derive assessments and topics from a
    // state that is no longer its own.
    if (!isLatest) return;
    const { data, showError } = this.state.recommendations;
    if (showError) return;
    // The retake is offered in place of recommendations.
    const usable = asksForRetake(data) ? [] : (data.signals?.assessments ?? []);
    // A retake is offered in two cases: the code asks for it, or the list is empty. Code '000'
    // with two assessments keeps both and gives false; '000' with an empty list gives true; a
    // retake code gives an empty list and true, whatever came with it.
    this.setState({ assessments: { data: usable, retakeAssessment: usable.length === 0 } });
    await this.loadTopics();
  }

  loadTopics(): Promise<boolean> {
    // Needs the recommendations in the state already. With no ids the service isn't called, but
    // the load still runs, because the page waits for this record to be marked as loaded.
    const topicIds = this.generateTopicIds();
    return this.loadLink('topics', async () =>
      topicIds.length > 0 ? this.services.recommendationsContentService.getRecommendationTopics({ topicIds }) : [],
    );
  }

  loadActionPlans(): Promise<boolean> {
    return this.loadLink('actionPlans', async () => {
      const { actionPlans } = await this.services.actionPlansService.fetchWcs();
      // getItems searches this value as an array while the page renders, so anything else is
      // turned into a failed load here.
      if (!Array.isArray(actionPlans)) throw new Error('The action plans are not a list');
      return actionPlans;
    });
  }

  async loadPrograms(): Promise<void> {
    await this.loadLink('programs', async () => {
      const { programsContentService, programsService } = this.services;
      // The content comes first because getPrograms builds its programs from it.
      const content = await programsContentService.getContent();
      const { displayPrograms, vendorPrograms } = await programsService.getPrograms(content);
      const newer = this.engagement.hasFeature(EngagementFeatures.PROGRAMS_V2)
        ? await programsService.getProgramsV2()
        : [];
      // The order decides between programs with the same id: getItems takes the first match, so
      // one from getProgramsV2 wins over a display program.
      return { programs: [...newer, ...displayPrograms], vendorPrograms };
    });
    // The editors' texts may have come incomplete. The next attempt reads them anew.
    if (this.state.recommendationLink.programs.showError) this.services.programsContentService.forget();
  }

  /** Those that have something to tell and to recommend. */
  getAssessments(): Assessment[] {
    // Judges only by the ids that are named. Whether an item exists for them shows later, in
    // getItems, so an assessment that passes here can still end up without items.
    return this.state.assessments.data.filter(({ assets = {}, content }) => {
      const groups = [assets.products, assets.topics, assets.action_plans];
      return content && groups.some((group) => idsOf(group).length > 0);
    });
  }

  /** What an assessment recommends, as far as the member can open it. */
  getItems({ assets = {} }: Assessment): RecommendedItem[] {
    const { actionPlans, programs, topics } = this.state.recommendationLink;
    // Walks the ids, not the items, so the order of the recommendations is kept. An id without an
    // item becomes an empty array, which flatMap removes: ids p2, p9, p1 with items p1 and p2 give
    // p2, p1.
    const find = <Item>(ids: string[], items: Item[], idOf: (item: Item) => string) =>
      ids.flatMap((id) => items.find((item) => idOf(item) === id) ?? []);
    // Plans come before products and products before topics, which also decides what is among the
    // first rows. The assetType added to each item tells useRecommendationLink how to open it.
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

  /**
   * Two assessments may name the same topic, so duplicates are removed: t1, t2 and t2, t3 are
   * asked for as t1, t2, t3.
   */
  private generateTopicIds(): string[] {
    const assessments = this.state.recommendations.data.signals?.assessments ?? [];
    return [...new Set(assessments.flatMap(({ assets }) => idsOf(assets?.topics)))];
  }

  private loadLink<Name extends keyof Links>(name: Name, ask: () => Promise<Links[Name]['data']>): Promise<boolean> {
    const initial: LoadRecord<Links[Name]['data']> = this.getInitialState().recommendationLink[name];
    // Reads the links when a record is written, not when the load starts. Several loads run at
    // once, and a copy taken at the start would undo what the others have stored since.
    return this.load(name, initial, ask, (record) =>
      this.setState({ recommendationLink: { ...this.state.recommendationLink, [name]: record } }),
    );
  }

  /**
   * Takes one record through its states, with keep as the way to store it. The result tells
   * whether this call was still the current one, not whether it succeeded: a failure also gives
   * true.
   */
  private async load<Data extends object>(
    name: string,
    initial: LoadRecord<Data>,
    ask: () => Promise<Data>,
    keep: (record: LoadRecord<Data>) => void,
  ): Promise<boolean> {
    // Spreading the initial record also removes the data and error of an earlier attempt.
    keep({ ...initial, loading: true });
    const data = await this.latest(ask, name);
    // Nothing comes back for a call that has been overtaken, and the record is left to the newer
    // one. An empty list is truthy, so it still counts as an answer.
    if (!data) return false;
    if (hasFailed(data)) keep({ ...initial, error: data, loaded: true, showError: true });
    else keep({ ...initial, data, loaded: true });
    return true;
  }
}

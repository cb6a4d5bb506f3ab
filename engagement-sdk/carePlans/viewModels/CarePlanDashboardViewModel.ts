import { consoleLog, isPlainObject } from '@core/utils';

import type { CarePlanRecord, InterventionRecord } from '../../clients/CarePlanApi';
import { EngagementRoutes } from '../../contract';
import type { ApiState } from '../../core/AbstractViewModel';
import { hasFailed } from '../../core/ApiFailure';
import { ApiViewModel } from '../../core/ApiViewModel';
import type { CarePlanCmsContent } from '../../documents/types/news';
import { GoalStatus, isDone, StatusReason, stepsOf } from '../goalStatus';
import { CarePlanAnalytics } from '../tags';

/** Who asks for the change, for the back end's own records. */
const META_CONSUMER = 'one-tavrin';

interface CarePlanState extends ApiState {
  carePlanName: string;
  data?: CarePlanRecord[];
  /** Until the back end has said otherwise. */
  isEligible: boolean;
  /** The step that could not be marked as done. */
  failedStep?: string;
  updating: boolean;
  wcsContent?: CarePlanCmsContent;
}

/** The plans after a hospital stay, for the dashboard's cards and every screen that they lead to. */
export class CarePlanDashboardViewModel extends ApiViewModel<CarePlanState> {
  getInitialState(): CarePlanState {
    return { apiLoading: false, carePlanName: '', isEligible: true, updating: false };
  }

  async load(): Promise<void> {
    const { carePlanContentService, carePlanService } = this.services;
    await this.read(async () => {
      const [{ carePlans }, wcsContent] = await Promise.all([
        carePlanService.getCarePlanDetails(),
        carePlanContentService.getContent(),
      ]);
      // Checked at run time: the editors' documents are not typed on their way here.
      if (!isPlainObject(wcsContent.content)) throw new Error('The texts of the care plans are incomplete');
      if (!carePlans) throw new Error('The care plans are missing');
      return { carePlanName: carePlans[0]?.name ?? '', data: carePlans, wcsContent };
    });
    // The texts may be what is at fault.
    if (this.state.apiError) carePlanContentService.forget();
  }

  async clinicalEligibility(): Promise<void> {
    const answer = await this.latest(() => this.services.carePlanService.getFeatureEligibility(), 'eligibility');
    if (answer && !hasFailed(answer)) this.setState({ isEligible: answer.isEligible ?? true });
  }

  /** The plan of that type, or the only one. */
  planOf(carePlanType?: string): CarePlanRecord | undefined {
    const { data = [] } = this.state;
    return data.find(({ programCode }) => programCode === carePlanType) ?? data[0];
  }

  /** A plan that nobody has begun is introduced first. */
  handleNavigation(_planName: string, plan = this.planOf()): void {
    const hasBegun = stepsOf(plan).some(isDone);
    this.navigate(hasBegun ? EngagementRoutes.CAREPLAN_GOALS : EngagementRoutes.CAREPLAN_START, {
      params: { carePlanType: plan?.programCode },
    });
  }

  clearUpdate(): void {
    this.setState({ failedStep: undefined });
  }

  /** Marks a step as done. The last one completes the plan. */
  async completeStep({ interventionId }: InterventionRecord, carePlanType?: string): Promise<void> {
    const plan = this.planOf(carePlanType);
    if (!plan || this.state.updating) return;
    this.track(EngagementRoutes.CAREPLAN_GOAL_DETAILS, CarePlanAnalytics.ARTICLE_DONE_BUTTON);
    this.setState({ failedStep: undefined, updating: true });
    try {
      await this.services.carePlanService.updateCarePlansDetails(META_CONSUMER, {
        interventionId,
        interventionStatus: GoalStatus.CLOSE,
        programCode: plan.programCode,
        statusReason: StatusReason.STATUS_REASON_DONE,
      });
      this.closeStep(plan.programCode, interventionId);
    } catch (error) {
      consoleLog.warn('Error in updating the care plan', error);
      this.setState({ failedStep: interventionId });
    }
    this.setState({ updating: false });
    if (!this.state.failedStep && stepsOf(this.planOf(carePlanType)).every(isDone)) {
      this.navigateReplace({
        from: [EngagementRoutes.CAREPLAN_GOAL_DETAILS],
        params: { carePlanType: plan.programCode },
        routeName: EngagementRoutes.CAREPLAN_COMPLETED,
      });
    }
  }

  private closeStep(programCode: string, interventionId: string): void {
    // What was asked for before would open the step again.
    this.dropLoads();
    const close = (step: InterventionRecord) =>
      step.interventionId === interventionId ? { ...step, interventionStatus: GoalStatus.CLOSE } : step;
    this.setState({
      apiLoading: false,
      data: this.state.data?.map((plan) =>
        plan.programCode === programCode
          ? { ...plan, goals: plan.goals?.map((goal) => ({ ...goal, intervention: goal.intervention?.map(close) })) }
          : plan,
      ),
    });
  }
}

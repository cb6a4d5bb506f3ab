/*
 * Gives the view models one place to call for care plans, their updates, articles and eligibility.
 * It builds four API clients on the same base path and fetch function, and adds the member's id
 * where an endpoint needs it. It holds no answers and catches no errors, so both are left to the
 * caller.
 */
import {
  type CarePlanRecord,
  type CarePlanUpdate,
  DefaultApi,
  EligibleCareplanResponseApi,
  FeatureAuthClinicalResponseApi,
} from '../../clients/CarePlanApi';
import { ContentHubApi, ContentItem2 } from '../../clients/ContentHubApi';
import type { ServiceScope } from '../../core/types';

const ARTICLE_VERSION = '2';

export class CarePlanService {
  private readonly articles: ContentHubApi;
  private readonly features: FeatureAuthClinicalResponseApi;
  private readonly mbrUid: string;
  private readonly plans: EligibleCareplanResponseApi;
  private readonly updates: DefaultApi;

  constructor({ fetchApi, serviceParams: { basePath, mbrUid } }: ServiceScope) {
    this.articles = new ContentHubApi(basePath, fetchApi);
    this.features = new FeatureAuthClinicalResponseApi(basePath, fetchApi);
    this.mbrUid = mbrUid;
    this.plans = new EligibleCareplanResponseApi(basePath, fetchApi);
    this.updates = new DefaultApi(basePath, fetchApi);
  }

  /**
   * Without a code the query goes out unfiltered. The dashboard's load calls it that way and lets
   * planOf choose from the list.
   */
  async getCarePlanDetails(programCode?: string): Promise<{ carePlans?: CarePlanRecord[] }> {
    return this.plans.careplanControllerEligibleCareplan(programCode);
  }

  /**
   * A rejection has to reach completeStep, whose catch records the failed step.
   */
  async updateCarePlansDetails(metaConsumer: string | number, update?: CarePlanUpdate): Promise<unknown> {
    return this.updates.careplanControllerCarePlanUpdate(metaConsumer, update);
  }

  async getArticlesDetails(topicId: string) {
    const { Article } = ContentItem2.ContentTypeEnum;
    return this.articles.contentHubControllerGetItem(this.mbrUid, topicId, Article, ARTICLE_VERSION);
  }

  /**
   * The answer may lack isEligible, which clinicalEligibility then takes as true.
   */
  async getFeatureEligibility(): Promise<{ isEligible?: boolean }> {
    return this.features.homeTestKitControllerGetOrderDetails('CLINICAL', this.mbrUid);
  }
}

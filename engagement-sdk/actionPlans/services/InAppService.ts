import { DateTime } from 'luxon';

import { GenericGraphqlApi } from '../../clients/GenericGraphqlApi';
import { getEngagement } from '../../core/Engagement';
import type { ServiceParams, ServiceScope } from '../../core/types';
import { diffDays } from '../../utils/dates';
import { sprintf } from '../../utils/sprintf';
import { type EngageMessage, NotificationStatus, NotificationType } from '../data/messages';
import { EngageMessageGraphQlTransformer, isMessagesAnswer } from './EngageMessageGraphQlTransformer';

/** The editors' query has a variable for the member, or else a text in the member's place. */
function putMember(query: string, placeholder: string, mbrUid: string): [query: string, variables?: object] {
  const variable = placeholder.replace('$', '');
  if (query.includes(`$${variable}:`)) return [query, { [variable]: mbrUid }];
  // The text may stand in quotes or without them.
  const literal = JSON.stringify(mbrUid);
  return [query.replaceAll(`"${placeholder}"`, () => literal).replaceAll(placeholder, () => literal)];
}

/** Finds the message that asks the member about their action plan. */
export class InAppService {
  private readonly api: GenericGraphqlApi;
  private readonly serviceParams: ServiceParams;
  private readonly transformer = new EngageMessageGraphQlTransformer();

  constructor({ fetchApi, language, serviceParams }: ServiceScope) {
    this.serviceParams = serviceParams;
    this.api = new GenericGraphqlApi({ basePath: serviceParams.basePath, language }, fetchApi);
  }

  async getActionPlanInAppData(query: string, placeholder?: string): Promise<EngageMessage | undefined> {
    const { mbrUid, serviceEndpointPaths } = this.serviceParams;
    const [text, variables] = putMember(query, placeholder || '$mcid', mbrUid);
    const answer = { data: await this.api.query(serviceEndpointPaths.engageMessageGraphql, text, variables) };
    return isMessagesAnswer(answer) ? this.transformer.transformGraphQlResponse(answer) : undefined;
  }

  getNumberOfDays(time: string): number {
    const then = DateTime.fromISO(time);
    return then.isValid ? diffDays(Date.now(), then.toMillis()) : 0;
  }

  /** A message rests until the days of its kind have passed, and for good once the member has acted upon it. */
  statusCheck(
    statusCode: string | undefined,
    type: string,
    numberOfDays: number,
    npDaysLimit: string,
    ngnaDaysLimit: string,
  ): boolean {
    if (statusCode === NotificationStatus.ACTEDUPON) return false;
    return numberOfDays >= Number(type === NotificationType.NO_PROGRESS ? npDaysLimit : ngnaDaysLimit);
  }

  /** Reminds a member who joined some time ago of how long it has been. */
  transformDesc(desc: string, createdTMS: string, npDaysLimit: string): string {
    const days = this.getNumberOfDays(createdTMS);
    if (days < Math.max(1, Number(npDaysLimit))) return desc;
    return `${sprintf(getEngagement().content.getValue().actionPlans.nudge.joined, days)} ${desc}`;
  }
}

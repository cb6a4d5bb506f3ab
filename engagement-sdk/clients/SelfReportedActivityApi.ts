/*
 * Posts activities that a member reports, several in one request if need be. The row is not marked
 * `isRepeatable`, so the request does not ask to be sent again when its answer is lost.
 */
import { createApi, post } from './createApi';
import { MEMBER } from './paths';

/** One kind of amount, such as `{ hours: 7 }`. */
export type ActivityInfo = Record<string, number | string>;

export interface ReportedActivity {
  activityCode: string;
  /** "MM/DD/YYYY" */
  activityCompletionDate: string;
  activityInfo: ActivityInfo[];
  activityName: string;
  userIdentifier: string;
}

export class SelfReportedActivityRequestApi extends createApi({
  selfReportedActivityRequest: post<
    (mbrUid: string, request: { reportedActivities: ReportedActivity[] }) => { status?: string }
  >(`${MEMBER}/selfreportedactivities`),
}) {}

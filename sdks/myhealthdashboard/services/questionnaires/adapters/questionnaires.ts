/*
 * Turns the answers about questionnaires into what the screens use. The list gets real dates and a
 * status for each entry, and a single questionnaire is copied item by item while follow-up texts
 * are linked to their options. Eligible members and certificates keep their content.
 */
import { DateTime } from 'luxon';

import { Engagement, LuxonDateFormat } from '@core/models';
import { AbstractAdapter, findList } from '@core/service';

import { getValueCoding } from '../../../utils/questionnaireItems';
import type { DashboardServiceContext } from '../../serviceContext';
import type { DashboardQuestionnaireItem, Questionnaire, QuestionnaireRequest, QuestionnaireSummary } from '../types';
import type {
  EligibleMember,
  EligibleMembersResponse,
  QuestionnaireCertificate,
  QuestionnaireDTO,
  QuestionnairesResponse,
} from '../wire';

/** A time may follow the day. */
const readDay = (text: string) => DateTime.fromFormat(text.split(' ')[0] ?? '', LuxonDateFormat.MM_DD_YYYY);

export class QuestionnairesAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(answer: QuestionnairesResponse): { questionnaires: QuestionnaireSummary[] } {
    // The day "03/02/2026 23:30:00" is cut at the space and read as 2 March 2026. An entry without
    // dates keeps completedDates undefined, and showRecommendations goes on under its new name
    // only.
    return {
      questionnaires: findList(answer, 'questionnaires').map(({ showRecommendations, ...entry }) => ({
        ...entry,
        completedDates: entry.completedDates?.map(readDay),
        completionStatus: entry.completionStatus ?? Engagement.QuestionnaireCompletionStatus.OPEN,
        showDependentsRecommendations: showRecommendations,
      })),
    };
  }
}

export class QuestionnaireAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(questionnaire: QuestionnaireDTO, { isRx }: Pick<QuestionnaireRequest, 'isRx'>): Questionnaire {
    return { ...questionnaire, isRx, item: questionnaire.item.map((item) => this.transformItem(item)) };
  }

  /** Ties each text that an option reveals to that option, and makes it mandatory. */
  transformItem(item: DashboardQuestionnaireItem): DashboardQuestionnaireItem {
    // An item without children ends the recursion. It is copied too, so the loaded answer is not
    // shared at this level.
    if (!item.item) return { ...item };
    let children = item.item;
    if (item.type === 'choice') {
      for (const option of item.answerOption ?? []) {
        const answer = getValueCoding(option);
        if (!answer) continue;
        // If the option "Y" of the question "help" names the text "why", that child gets
        // additionalText { answer: 'Y', linkId: 'help' } and becomes required. The linkId there
        // points back to the question, not to the text. When two options name the same child, the
        // later one wins.
        children = children.map((child) =>
          child.linkId === option.additionalText?.linkId
            ? { ...child, additionalText: { answer, linkId: item.linkId }, required: true }
            : child,
        );
      }
    }
    // Going down after the linking lets a nested choice link its own children in turn.
    return { ...item, item: children.map((child) => this.transformItem(child)) };
  }
}

export class QuestionnaireEligibleMembersAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse({ members }: EligibleMembersResponse): EligibleMember[] {
    // A new array with the same member objects, so sorting it leaves the answer alone.
    return [...members];
  }
}

export class QuestionnairesCertificateAdapter extends AbstractAdapter<DashboardServiceContext> {
  transformResponse(certificate: QuestionnaireCertificate): QuestionnaireCertificate {
    return certificate;
  }
}

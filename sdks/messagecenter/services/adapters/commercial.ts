import { type Language, MessageCenter } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { Feedback, FeedbackResult, GrievancesAppealsRequest, NewMessage, Reply, Subject } from '../types';
import type { CategoryDTO, FeedbackResponse, SubjectsResponse } from '../wire';

const LANGUAGES: Record<Language, string> = { EN: 'ENGLISH', ES: 'SPANISH' };

// The case system reads these labels, so they stay in English and in this order.
const PAIRS = [
  ['claimNumber', 'Claim number'],
  ['contactType', 'Preferred contact method'],
  ['details', 'Additional details'],
  ['doctorName', "Doctor's name"],
  ['emailAddress', 'Email'],
  ['name', 'Filing on behalf of'],
  ['phoneNumber', 'Phone number'],
  ['requestType', 'Filing for'],
  ['prescription', 'Prescription'],
] as const;

function toPairs(request: GrievancesAppealsRequest): string {
  const answers = request.grievanceFor === MessageCenter.GrievanceFor.MYSELF ? { ...request, name: '' } : request;
  return PAIRS.map(([field, label]) => (answers[field] ? `|${label}: ${answers[field].replaceAll('|', '')} ` : ''))
    .join('')
    .trim();
}

export class CommercialComposeMessageAdapter extends AbstractAdapter<{ language: Language }> {
  transformRequest({ body = '', grievancesAppeals, messageId, subject, title }: NewMessage) {
    const { id, name } = grievancesAppeals?.topic ?? subject;
    return {
      authRefNo: grievancesAppeals?.authorization,
      categoryId: Number.parseInt(id, 10),
      claimNumber: grievancesAppeals?.claimNumber,
      expiredMsgUid: messageId,
      language: LANGUAGES[this.context.language],
      subject: name,
      text: grievancesAppeals?.requestType ? toPairs(grievancesAppeals) : body,
      title: title ?? grievancesAppeals?.title,
    };
  }
}

export class CommercialMessageReplyAdapter extends AbstractAdapter {
  transformRequest({ body, claimId }: Reply) {
    return { claimNumber: claimId, replyBody: body };
  }
}

function toSubject({ categoryId, categoryNm, children }: CategoryDTO): Subject {
  return { children: children?.length ? children.map(toSubject) : undefined, id: String(categoryId), name: categoryNm };
}

export class CommercialMessageCenterSubjectAdapter extends AbstractAdapter {
  transformResponse(body: SubjectsResponse | undefined) {
    if (!body?.categories) throw new Error('The answer holds no message categories');
    return { subjects: body.categories.map(toSubject) };
  }
}

export class CommercialFeedbackAdapter extends AbstractAdapter {
  transformRequest({ feedbackMessage, responseId, ruleId, rxCostSaving }: Feedback) {
    const feedbackMessageRequest = {
      fdbkCustomMessage: feedbackMessage,
      fdbkResponseId: responseId,
      messageId: rxCostSaving,
      ruleID: ruleId,
    };
    return [{ feedbackInfo: { fdbkSrc: 'MEMBER' }, feedbackMessageRequest }];
  }

  /** An empty answer is a success too. */
  transformResponse({
    prcssngDateTime = '',
    statusCode = '',
    statusDescription = '',
  }: Partial<FeedbackResponse> = {}): FeedbackResult {
    return { description: statusDescription, processedOn: new Date(prcssngDateTime), status: statusCode };
  }
}

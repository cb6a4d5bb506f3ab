import { mappedCache } from '@core/cache';
import type { MessageCenter } from '@core/models';
import { notImplemented, settleWrite } from '@core/service';

import {
  CommercialComposeMessageAdapter,
  CommercialFeedbackAdapter,
  CommercialMessageCenterSubjectAdapter,
  CommercialMessageReplyAdapter,
} from './adapters/commercial';
import { GET_MESSAGE_NOTICE, GIVE_FEEDBACK, SUBMIT_PRIOR_AUTHORIZATION, UPDATE_MESSAGE_STATUS } from './endpoints';
import { MessageCenterService } from './MessageCenterService';
import type { Feedback, FolderStatus, PriorAuthorizationRequest, StatusChange } from './types';

export class CommercialMessageCenterService extends MessageCenterService {
  readonly supports = { attachments: false, flags: true, grievances: true, pharmacy: true };

  protected readonly adapters = {
    composeMessageAdapter: new CommercialComposeMessageAdapter(this.context),
    feedbackAdapter: new CommercialFeedbackAdapter(),
    messageCenterSubjectAdapter: new CommercialMessageCenterSubjectAdapter(),
    messageReplyAdapter: new CommercialMessageReplyAdapter(),
  };

  /** This line reports no counts apart from its summaries. */
  async getFolderStatus(): Promise<FolderStatus> {
    return {};
  }

  @mappedCache
  async getNotice(fileId: string) {
    const params = { mbrUid: this.mbrUid, fileId };
    const { contentData } = await this.serviceProvider.callService(GET_MESSAGE_NOTICE.setParams(params));
    if (!contentData) throw new Error('The notice has no content');
    return { fileData: contentData };
  }

  async giveFeedback(feedback: Feedback) {
    const { feedbackAdapter } = this.adapters;
    const body = feedbackAdapter.transformRequest(feedback);
    return feedbackAdapter.transformResponse(
      await this.serviceProvider.callService(GIVE_FEEDBACK.setParams({ mbrUid: this.mbrUid }), body),
    );
  }

  submitPriorAuthorization(request: PriorAuthorizationRequest) {
    const endpoint = SUBMIT_PRIOR_AUTHORIZATION.setParams({ mbrUid: this.mbrUid });
    const sent = [SUBMIT_PRIOR_AUTHORIZATION, request];
    return settleWrite(() => this.serviceProvider.callService(endpoint, request), { sent });
  }

  uploadAttachment = notImplemented;

  protected getFolderName(folder: MessageCenter.FolderType) {
    return folder.toLowerCase();
  }

  protected sendStatus(change: StatusChange) {
    return this.serviceProvider.callService(UPDATE_MESSAGE_STATUS.setParams({ mbrUid: this.mbrUid, ...change }), {});
  }
}

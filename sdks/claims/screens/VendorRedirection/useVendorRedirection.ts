import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { AppUrl, Chat, Claims } from '@core/models';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, type ClaimsParamList, Screen } from '../../contract';

const Type = Claims.SubmissionType;
const DENTAL_VENDORS = [Type.DENTAL_DDS, Type.DENTAL_DQ, Type.DENTAL_LDS, Type.DENTAL_WDS];
const SUBMITTED_HERE = [Type.COVID19_CLAIMS, Type.MEDICAL_CLAIMS];

export function useOnlineMemberSubmittedClaimsVendorRedirection() {
  const { content, metrics, navigation, navigationHandler } = useClaimsContext(
    'onlineMemberSubmittedClaimsVendorRedirection',
  );
  const { submissionType } =
    useRoute<RouteProp<ClaimsParamList, Screen.MEMBER_SUBMITTED_CLAIMS_VENDOR_REDIRECTION>>().params;
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);

  const getAnalyticTag = (control: string) =>
    formatLabel(CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.CLAIMS_SUBMISSION_CENTER_CARD, {
      adobeTag: `${submissionType.toLowerCase()}:${control}`,
    });

  function onChatLinkPress() {
    metrics.trackAction(getAnalyticTag('chat'));
    const topic = { topic: Chat.ChatTopicName.DENTAL_SERVICES, topicCode: Chat.ChatTopicCode.WA };
    navigationHandler.linkTo({ action: AppUrl.CHATBOT, params: { livePerson: true, ...topic } });
  }

  function onNextPress() {
    metrics.trackAction(getAnalyticTag('next'));
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_CLAIM_TYPE, { isSubmissionCenter: true });
  }

  return {
    content,
    getAnalyticTag,
    isDrawerVisible,
    onChatLinkPress,
    onNextPress,
    setIsDrawerVisible,
    showDentalChatLink: DENTAL_VENDORS.includes(submissionType) && navigationHandler.canLinkTo(AppUrl.CHATBOT),
    showNextButton: SUBMITTED_HERE.includes(submissionType),
    vendorDescription: content.coverages[submissionType]?.content,
    vendorTitle: content.vendorSubmitClaims[submissionType],
  };
}

import { View } from 'react-native';

import { formatLabelJsx } from '@core/format';
import { Icon } from '@core/models';
import { ContentRenderer, EmbeddedLinkTextWrapper, Illustration } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { InlineLink } from '../../components/InlineLink';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { ClaimsSubmissionCenterDrawer } from './ClaimsSubmissionCenterDrawer';
import { useOnlineMemberSubmittedClaimsVendorRedirection } from './useVendorRedirection';

export function OnlineMemberSubmittedClaimsVendorRedirection() {
  const { getIcon, styles } = useClaimsContext('submissionStep');
  const { content, onChatLinkPress, setIsDrawerVisible, showNextButton, vendorDescription, ...vendor } =
    useOnlineMemberSubmittedClaimsVendorRedirection();

  const link = <InlineLink label={content.chatUsLink} onPress={onChatLinkPress} />;

  return (
    <SubmissionStep
      buttons={[showNextButton && { onPress: vendor.onNextPress, title: content.next }]}
      cancel={{ label: content.cancel, onPress: () => setIsDrawerVisible(true) }}
      title={vendor.vendorTitle}
    >
      {vendorDescription && (
        <ContentRenderer content={vendorDescription} noScrollView styles={{ container: styles.flush }} />
      )}
      {vendor.showDentalChatLink && (
        <EmbeddedLinkTextWrapper onPress={onChatLinkPress}>
          {formatLabelJsx(content.dentalChat, { link })}
        </EmbeddedLinkTextWrapper>
      )}
      <View style={styles.illustration}>
        <Illustration icon={getIcon(showNextButton ? Icon.PAID_BILL : Icon.EXTERNAL_LINK)} width={180} />
      </View>
      <ClaimsSubmissionCenterDrawer
        analyticTag={vendor.getAnalyticTag('cancel')}
        drawerVisible={vendor.isDrawerVisible}
        setIsDrawerVisible={setIsDrawerVisible}
      />
    </SubmissionStep>
  );
}

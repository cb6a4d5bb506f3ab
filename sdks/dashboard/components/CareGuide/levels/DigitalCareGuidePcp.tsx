/*
 * Shows the level about the member's primary care provider: the provider's name and phone number,
 * then a link for choosing or changing the provider. The details are read twice, once by Provider
 * under an InlineBoundary and once by the level itself for the link's label. The link therefore
 * does not depend on Provider having drawn.
 */
import { View } from 'react-native';

import { formatPhoneNumber, getFullName, titleCaseFormat } from '@core/format';
import { useApi } from '@core/hooks';
import { AppUrl, Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { InlineBoundary, Link, PhoneLink, Text } from '@ui';

import { useDashboardContext } from '../../../DashboardContext';
import { LevelFrame } from '../LevelFrame';
import { DigitalCareGuideLevel } from '../progress';
import { LevelPicture } from './readingLevels';

/**
 * Kept as a component of its own so that the read happens beneath the InlineBoundary and not in
 * the level around it.
 */
function Provider() {
  const { benefitsService, content, styles } = useDashboardContext('digitalCareGuide');
  const [readPcp] = useAsyncResource(benefitsService.getPcpDetails);
  const pcp = readPcp();
  if (!pcp.isPrimaryCareProviderAvailable) return <Text bodySmall>{content.pcp.none}</Text>;
  return (
    <>
      <Text h3>{titleCaseFormat(getFullName(pcp))}</Text>
      {pcp.phoneNumber ? (
        <View style={styles.phone}>
          <PhoneLink displayNumber={formatPhoneNumber(pcp.phoneNumber)} phoneNumber={pcp.phoneNumber} />
        </View>
      ) : null}
    </>
  );
}

export function DigitalCareGuidePcp() {
  const { benefitsService, content, getIconNode, navigationHandler, styles, theme } =
    useDashboardContext('digitalCareGuide');
  // While there is no data, pcp is undefined and the labels for choosing a provider apply. They
  // switch to the labels for changing one when the details say that a provider is available.
  const { data: pcp } = useApi(benefitsService.getPcpDetails, []);
  const labels = pcp?.isPrimaryCareProviderAvailable ? content.pcp.change : content.pcp.choose;
  // Action and label are picked as a pair, so the text matches the place that the link opens: the
  // chatbot where it can be linked to, otherwise the contact page.
  const [action, label] = navigationHandler.canLinkTo(AppUrl.CHATBOT)
    ? [AppUrl.CHATBOT, labels.liveChat]
    : [AppUrl.CONTACT_US, labels.contactUs];
  return (
    <LevelFrame level={DigitalCareGuideLevel.PrimaryCareProvider} picture={<LevelPicture icon={Icon.STETHOSCOPE} />}>
      <View style={styles.provider}>
        <Text h6 style={styles.providerLabel}>
          {content.pcp.title}
        </Text>
        <InlineBoundary expectedHeight={60 * theme.scale}>
          <Provider />
        </InlineBoundary>
        <View style={styles.divider} />
        <Link
          icon={getIconNode(Icon.CHAT)}
          label={label}
          onPress={() => navigationHandler.linkTo({ action })}
          styles={styles.helpLink}
        />
      </View>
    </LevelFrame>
  );
}

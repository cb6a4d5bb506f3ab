/*
 * Tells the member how to schedule a trip with the benefit's vendor. The vendor's name comes
 * first, then a web link and a phone link where the vendor has them, then the trip guidelines from
 * the content as paragraphs and bullets.
 */
import { View } from 'react-native';

import { callPhoneNumber, handleLinkNavigation } from '@core/device';
import { Icon } from '@core/models';
import { ExternalLink, Link, List, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { EssentialExtraVendor } from '../../contract';

export function TransportationBenefit({ vendorInfo }: { vendorInfo: EssentialExtraVendor }) {
  const {
    content: { essentialExtraBenefits: content },
    getIconNode,
    styles,
  } = useBenefitsContextOnly();
  // The link and the phone number are independent, so one, both or neither may appear. An empty
  // string counts as missing, and the ternaries then give null so that the string itself is not
  // rendered inside a View.
  const { memberServicesPhone, url, vendorName } = vendorInfo;
  // The guideline paragraphs use their own text as React key, so no two may be the same.
  return (
    <View style={styles.parts.stack}>
      <Text bodySmall testID="benefit.transportation.scheduleTrip">{`${content.scheduleTrip} ${vendorName}: `}</Text>
      <View>
        {url ? (
          <ExternalLink
            label={url}
            onPress={() => handleLinkNavigation(url)}
            testID="benefit.transportation.benefit.url"
          />
        ) : null}
        {memberServicesPhone ? (
          <Link
            iconEnd
            icon={getIconNode(Icon.PHONE)}
            label={memberServicesPhone}
            onPress={() => callPhoneNumber(memberServicesPhone)}
            testID="benefit.transportation.memberServicesPhone"
          />
        ) : null}
      </View>
      {content.tripGuidelineItems.map((item) => (
        <Text key={item} bodySmall testID="benefit.transportation.tripGuidelineItems">
          {item}
        </Text>
      ))}
      <List bodySmall testID="benefit.transportation.tripGuidelineBullets">
        {content.tripGuidelineBullets}
      </List>
    </View>
  );
}

import { useNavigationHandler } from '@microapps/runtime';
import { type Focusable, HorizontalCard, Text } from '@microapps/ui';
import { Feature } from '@models/lib/claims';
import type { Ref } from 'react';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

const CARDS = {
  claimForms: {
    analytics: 'claim-forms-button-click',
    buttonIcon: 'arrow-top-right',
    destination: 'claims/forms',
    icon: 'file-document-outline',
  },
  contactUs: { analytics: 'contact-us-button-click', buttonIcon: 'phone', destination: 'contact-us', icon: 'headset' },
} as const;

/** Where to go on from the list. */
export function ClaimsResource({ titleRef }: { titleRef: Ref<Focusable> }) {
  const { analyticsId, content, features, logger, styles, testId } = useClaimsMicroappContext('claimsResource');
  const { canNavigate, navigate } = useNavigationHandler();
  const claim = content.cardItems.find(({ key }) => key === 'claim');
  const contactUs = content.cardItems.find(({ key }) => key === 'contactUs');
  if (!claim || !contactUs) {
    logger.error('Required card items not found in content');
    return null;
  }

  const renderCard = (name: keyof typeof CARDS, { button, subtitle, title }: typeof claim) => {
    const { analytics, buttonIcon, destination, icon } = CARDS[name];
    return (
      <HorizontalCard style={styles.card} testID={testId`${name}`} variant="outlined">
        <HorizontalCard.Content
          buttons={[
            {
              analytics: analyticsId`${analytics}`,
              icon: buttonIcon,
              label: button,
              onPress: () => navigate(destination),
              role: 'link',
              testID: testId`${name}.button`,
              variant: 'outlined',
            },
          ]}
          icon={icon}
          subtitle={subtitle}
          subtitleTestID={testId`${name}.subtitle`}
          title={title}
          titleHeading={4}
          titleTestID={testId`${name}.title`}
        />
      </HorizontalCard>
    );
  };
  return (
    <View style={styles.container} testID={testId`container`}>
      <Text heading={3} ref={titleRef} testID={testId`resourcesSection.title`} variant="titleLarge">
        {content.headingTitle}
      </Text>
      <View style={styles.cards}>
        {features.has(Feature.RESOURCES_FORMS) && canNavigate('claims/forms') && renderCard('claimForms', claim)}
        {renderCard('contactUs', contactUs)}
      </View>
    </View>
  );
}

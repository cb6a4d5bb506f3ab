/*
 * Offers a way to contact support from a card with a single button. Its texts and analytics ids
 * come from its own content section, and the analytics properties from the selected account.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { HorizontalCard } from '@microapps/ui';
import type { StyleProp, ViewStyle } from 'react-native';

import { useAccountAnalytics } from '../account/useSelectedAccount';
import { useSpendingAccountsContext } from '../useSpendingAccountsContext';

/**
 * The caller supplies the outer style, which lets the card sit beside ManagingAccountCard at a
 * matching size.
 */
export function NeedHelpCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const { analyticsId, content, testId } = useSpendingAccountsContext('needHelpCard');
  const analyticsProperties = useAccountAnalytics();
  const { navigate } = useNavigationHandler();
  return (
    <HorizontalCard style={style} testID={testId`needHelpCard`} variant="outlined">
      <HorizontalCard.Content
        avatarLabel={content.needHelpIcon}
        buttons={[
          {
            accessibilityLabel: content.contactUsButton,
            analytics: analyticsId`contactUsClick`,
            analyticsProperties,
            icon: 'phone',
            label: content.contactUsButton,
            // Goes through the runtime's navigation handler by name, and not through this app's
            // own stack of screens.
            onPress: () => navigate('contact-us'),
            role: 'link',
            testID: testId`contactUsButton`,
            variant: 'text',
          },
        ]}
        icon="headset"
        subtitle={content.needHelpSubtitle}
        title={content.needHelpTitle}
        titleHeading={3}
      />
    </HorizontalCard>
  );
}

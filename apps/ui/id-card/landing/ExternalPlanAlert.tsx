/*
 * Shows an info alert whose sentence carries two links, one to the contact page inside the app and
 * one to a website. It takes no props and decides nothing about when to appear; that is up to
 * whoever renders it.
 */
import { useNavigationHandler } from '@microapps/runtime';
import { Alert, formatLabelJsx, Text, TextLink } from '@microapps/ui';

import { useIdCardComponentContext } from '../useIdCardComponentContext';

/** For members whose plan is administered elsewhere, at least in part. */
export function ExternalPlanAlert() {
  // Phone and web have separate wordings, but both are filled with the same two links, so each
  // must use the same placeholder names.
  const { content, isMobile, testId } = useIdCardComponentContext('externalPlanAlert');
  const { navigate } = useNavigationHandler();
  return (
    <Alert testID={testId`alert`} type="info">
      <Text testID={testId`message`}>
        {formatLabelJsx(isMobile ? content.message.mobile : content.message.web, {
          contactLinkText: (
            <TextLink label={content.contactUs} onPress={() => navigate('contact-us')} testID={testId`contactLink`} />
          ),
          websiteLinkText: (
            <TextLink
              externalIcon={false}
              href={content.websiteUrl}
              label={content.website}
              testID={testId`websiteLink`}
            />
          ),
        })}
      </Text>
    </Alert>
  );
}

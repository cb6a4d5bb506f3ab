/*
 * Draws a dismissible page alert with a short message and a section that unfolds to a longer one
 * with an external link. The hook decides whether it shows and handles the dismissal and the link.
 */
import { ExternalLink, PageAlert, ShowMore, Text } from '@ui';

import { useNationsBenefitsBanner } from './useNationsBenefitsBanner';

/** Says that an outside company runs the member's allowances. */
export function NationsBenefitsBanner() {
  const { content, onDismiss, onNationsBenefitsLinkPress, showNationsBenefitsBanner, styles } =
    useNationsBenefitsBanner();
  if (!showNationsBenefitsBanner) return null;

  // ShowMore gets the whole content object, so the labels of its toggle come from the same texts
  // as the banner.
  const body = (
    <>
      <Text bodySmall>{content.nationsBenefitsBannerMessage}</Text>
      <ShowMore labels={content} styles={styles.accordion}>
        <Text bodySmall>{content.nationsBenefitsBannerShowMoreMessage}</Text>
        <ExternalLink
          label={content.nationsBenefitsBannerLinkText}
          onPress={onNationsBenefitsLinkPress}
          styles={styles.link}
          testID="dashboard.nationsBenefitsBanner.link"
        />
      </ShowMore>
    </>
  );
  return (
    <PageAlert
      accessibleChildren
      body={body}
      onDismiss={onDismiss}
      styles={{ container: styles.pageAlertContainer }}
      title={content.nationsBenefitsBannerTitle}
    />
  );
}

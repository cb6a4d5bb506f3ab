/*
 * Shows an alert about value-based providers in a full or a short form, both ending with a link to
 * the plan documents. The full form can also link to the care landing page. The scroll target and
 * handler arrive as props, so the alert can also be rendered where there is nothing to scroll.
 */
import { View } from 'react-native';

import { afterInteractions } from '@core/device';
import { AppUrl, Icon } from '@core/models';
import { InlineAlert, Link, Text } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';
import type { PlanDocumentsScroll } from '../screens/BenefitSummary/BenefitSummaryContext';

/**
 * The scroll fields are optional here. Without them the document link still calls
 * onModalClosePress but scrolls nowhere.
 */
interface ValueBasedProviderProps extends Partial<PlanDocumentsScroll> {
  isShowDocumentInfoOnly?: boolean;
  onModalClosePress?: () => void;
}

export function ValueBasedProvider({
  isShowDocumentInfoOnly,
  onModalClosePress,
  planDocumentLayoutYCoordinate,
  scrollHandler,
}: ValueBasedProviderProps) {
  const {
    content: { valueBasedProvider: content },
    getIconNode,
    navigationHandler,
    styles,
  } = useBenefitsContextOnly();
  // Shared by both links; each spreads it first and then adds its own label, handler and testID.
  const link = { icon: getIconNode(Icon.CIRCLED_RIGHT), iconEnd: true, small: true };

  // The order matters: the modal is told to close, pending interactions such as its animation are
  // given time to finish, and then the page behind it scrolls. Scrolling at once could compete
  // with the closing modal.
  async function onViewPlanDocsPress() {
    onModalClosePress?.();
    await afterInteractions();
    // An offset of 0 is treated like an undefined one, so no scroll happens.
    if (planDocumentLayoutYCoordinate) scrollHandler?.(0, planDocumentLayoutYCoordinate);
  }

  // The testID is set on the short form alone. In the full form, the second subheading appears
  // together with the care link, and both are left out when the host cannot open that page.
  return (
    <InlineAlert accessibleChildren styles={styles.parts.alert}>
      <View
        style={styles.parts.stack}
        testID={isShowDocumentInfoOnly ? 'benefits.valueBasedProvider.document.info' : undefined}
      >
        {isShowDocumentInfoOnly ? (
          <>
            <Text bodySmall>{content.coveredServices}</Text>
            <Text bodySmall>{content.reviewPlanDocs}</Text>
          </>
        ) : (
          <>
            <Text h5>{content.title}</Text>
            <Text bodySmall>{content.subHeaderOne}</Text>
            {navigationHandler.canLinkTo(AppUrl.CARE_LANDING) && (
              <>
                <Text bodySmall>{content.subHeaderTwo}</Text>
                <Link
                  {...link}
                  label={content.searchReroRaroLink}
                  onPress={() => navigationHandler.linkTo({ action: AppUrl.CARE_LANDING })}
                  testID="benefits.valueBasedProvider.searchReroRaro"
                />
              </>
            )}
            <Text bodySmall>{content.findOutCoveredServices}</Text>
          </>
        )}
        <Link
          {...link}
          label={content.viewPlanDocLink}
          onPress={() => void onViewPlanDocsPress()}
          testID="benefits.valueBasedProvider.viewPlanDocument"
        />
      </View>
    </InlineAlert>
  );
}

/*
 * Shows an alert about value-based providers in a full or a short form, leaving navigation and
 * scrolling to useValueBasedProvider. That hook reads the scroll target from the benefit summary
 * context, so this component has to be rendered where that context is available.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { InlineAlert, Link, Text } from '@ui';

import { useValueBasedProvider } from './useValueBasedProvider';

interface ValueBasedProviderProps {
  /**
   * Picks the short form, with two lines on covered services and plan documents and no title or
   * care link.
   */
  isShowDocumentInfoOnly?: boolean;
  /**
   * Called when the plan document link is pressed, before any scroll, so that a surrounding modal
   * can close.
   */
  onModalClosePress?: () => void;
}

export function ValueBasedProvider({ isShowDocumentInfoOnly, onModalClosePress }: ValueBasedProviderProps) {
  const { canFindCare, content, getIconNode, onSearchReroRaroPress, onViewPlanDocsPress, styles } =
    useValueBasedProvider(onModalClosePress);
  const link = { icon: getIconNode(Icon.CIRCLED_RIGHT), iconEnd: true, small: true };

  // Both forms end with the plan document link. The full form shows its second subheading and the
  // care link together, and drops both when canFindCare is false.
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
            {canFindCare && (
              <>
                <Text bodySmall>{content.subHeaderTwo}</Text>
                <Link
                  {...link}
                  label={content.searchReroRaroLink}
                  onPress={onSearchReroRaroPress}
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
          onPress={onViewPlanDocsPress}
          testID="benefits.valueBasedProvider.viewPlanDocument"
        />
      </View>
    </InlineAlert>
  );
}

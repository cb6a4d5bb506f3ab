/*
 * Steps through the member's benefit amounts one at a time, each with a progress bar or, for an
 * outside vendor, a sentence naming it. The hook useMacroCosts holds the list, the current index
 * and the arrow handlers; Accumulators picks the entry and hands its fields to Progress. An error
 * boundary wraps the whole, so a failure while rendering replaces this card and not the screen
 * around it.
 */
import { View } from 'react-native';

import { formatCurrency, formatLabel } from '@core/format';
import { AppUrl, Icon } from '@core/models';
import { clamp } from '@core/utils';
import { Card, Link, ProgressBar, Text, Touchable, WidgetErrorBoundary } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { BenefitDetail } from '../../services/types';
import { useMacroCosts } from './useMacroCosts';

/**
 * Missing amounts count as 0, so the texts always have a number to format.
 */
function Progress({ limit = 0, name, remaining = 0, spent = 0 }: BenefitDetail) {
  const { content, styles } = useProviderFinderContext('macroCosts');
  const labels: Partial<Record<string, string>> = content.labels;
  // The bar takes a fraction from 0 to 1. Spending 1,000 of 1,500 gives about 0.67, and 1,600 of
  // 1,500 is held at 1. A limit of 0 is caught first, since 0 / 0 would be NaN.
  return (
    <>
      <View style={styles.progressBarContentContainer}>
        <ProgressBar
          accessibilityLabel={`${labels[name]}: \${progress}%`}
          progress={limit > 0 ? clamp(spent / limit, 0, 1) : 0}
          styles={{ container: styles.progressBar }}
        />
        <Text bodySmall style={styles.payContainer}>
          <Text bold bodySmall style={styles.payTextSpent}>
            {formatCurrency(spent)}
          </Text>
          <Text bodySmall style={styles.payTextLimit}>
            {` ${formatLabel(content.of, { limit: formatCurrency(limit) })}`}
          </Text>
        </Text>
      </View>
      <Text bodySmall style={styles.remaining}>
        {formatLabel(content.remaining, { remaining: formatCurrency(remaining) })}
      </Text>
    </>
  );
}

function Accumulators() {
  const {
    content,
    currentIndex,
    getIcon,
    handleChevronLeftArrowPress,
    handleChevronRightArrowPress,
    memberBenefitDetails,
    navigationHandler,
    onChatPress,
    planPresent,
    styles,
    testId,
  } = useMacroCosts();
  // Undefined for an empty list or an index past its end; the card is then left out altogether.
  const shown = memberBenefitDetails[currentIndex];
  if (!shown) return null;

  // Typed as partial because an entry's name may have no label; the heading then uses the name
  // itself.
  const labels: Partial<Record<string, string>> = content.labels;
  // Drawn for both directions, with the icon style following the enabled state. The callers below
  // disable an arrow at its end of the list: with three entries, "next" stops at index 2. A single
  // entry gets no arrows.
  const arrow = (icon: Icon, label: string, isEnabled: boolean, onPress: () => void) => (
    <Touchable aria-label={label} disabled={!isEnabled} onPress={onPress} style={styles.arrowButtonTop}>
      {getIcon(icon, { style: isEnabled ? styles.iconEnabled : styles.iconDisabled })}
    </Touchable>
  );

  return (
    <Card styles={{ container: styles.container }} testID={testId('card')}>
      <Text h4 role="heading">
        {content.title}
      </Text>
      <Text bodySmall style={styles.description}>
        {planPresent ? content.planDescription : content.spendingDescription}
      </Text>
      <View style={styles.topContainer}>
        <Text aria-live="polite" h5 style={styles.labelStyle}>
          {labels[shown.name] ?? shown.name}
        </Text>
        {memberBenefitDetails.length > 1 && (
          <View style={styles.arrowButtonsContainer}>
            {arrow(Icon.ANGLE_LEFT, content.previous, currentIndex > 0, handleChevronLeftArrowPress)}
            {arrow(
              Icon.ANGLE_RIGHT,
              content.next,
              currentIndex < memberBenefitDetails.length - 1,
              handleChevronRightArrowPress,
            )}
          </View>
        )}
      </View>
      {shown.externalVendor ? (
        <Text>{formatLabel(content.externalVendor, { vendor: shown.externalVendor })}</Text>
      ) : (
        <Progress {...shown} />
      )}
      {navigationHandler.canLinkTo(AppUrl.CHATBOT) && <Link label={content.chat} onPress={onChatPress} />}
    </Card>
  );
}

/**
 * The data hook runs in the child on purpose: a React error boundary catches what its descendants
 * throw, not what is thrown in the component that renders it.
 */
export function MacroCosts() {
  const { content } = useProviderFinderContext('macroCosts');
  return (
    <WidgetErrorBoundary body={content.errorDescription} buttonLabel={content.retry} title={content.errorHeader}>
      <Accumulators />
    </WidgetErrorBoundary>
  );
}

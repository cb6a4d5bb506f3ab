import type { ReactNode } from 'react';

import { Accordion, Button, Text, useHasLargeText } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { SectionState } from './useSupplementalClaim';

interface ClaimSectionProps {
  children: ReactNode;
  isSubmitting: boolean;
  section: SectionState;
}

export function ClaimSection({ children, isSubmitting, section }: ClaimSectionProps) {
  const context = useClaimsContextOnly();
  const content = context.content.claimFormDetailPage;
  const styles = context.styles.supplementalBenefitClaim;
  const { disabled, isComplete, isLast, isOpen, onContinuePress, onPreviousPress, onVisibilityToggle, type } = section;

  const statusText = isComplete ? content.complete : content.incomplete;
  const statusStyle = isComplete ? styles.completeStatusLabelStyle : styles.inCompleteStatusLabelStyle;
  // Beside the title, large text would leave no room for its words.
  const isStacked = useHasLargeText();

  const status = (
    <Text bodySmall style={statusStyle}>
      {statusText}
    </Text>
  );

  return (
    <Accordion
      description={isStacked ? statusText : undefined}
      disabled={disabled}
      expanded={isOpen}
      fullWidth
      label={content.sections[type]}
      onVisibilityToggle={onVisibilityToggle}
      rightNode={!isStacked && status}
      styles={{ description: statusStyle }}
      testID={`claims.onlineSupplementalBenefitClaimSubmission.${type}`}
    >
      {children}
      <Button
        disabled={!isComplete}
        loading={isSubmitting}
        onPress={onContinuePress}
        testID="claims.onlineSupplementalBenefitClaimSubmission.continueButton"
        title={isLast ? content.submitButton : content.continueButton}
      />
      {onPreviousPress && (
        <Button
          disabled={isSubmitting}
          inverted
          onPress={onPreviousPress}
          testID="claims.onlineSupplementalBenefitClaimSubmission.previousButton"
          title={content.previousButton}
        />
      )}
    </Accordion>
  );
}

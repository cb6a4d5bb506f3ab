import type { ReactNode } from 'react';

import { Accordion, Button, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { SectionState } from './useSupplementalClaim';

const TEST_ID = 'claims.onlineSupplementalBenefitClaimSubmission';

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

  const status = (
    <Text bodySmall style={isComplete ? styles.completeStatusLabelStyle : styles.inCompleteStatusLabelStyle}>
      {isComplete ? content.complete : content.incomplete}
    </Text>
  );

  return (
    <Accordion
      disabled={disabled}
      expanded={isOpen}
      fullWidth
      label={content.sections[type]}
      onVisibilityToggle={onVisibilityToggle}
      rightNode={status}
      testID={`${TEST_ID}.${type}`}
    >
      {children}
      <Button
        disabled={!isComplete}
        loading={isSubmitting}
        onPress={onContinuePress}
        testID={`${TEST_ID}.continueButton`}
        title={isLast ? content.submitButton : content.continueButton}
      />
      {onPreviousPress && (
        <Button
          disabled={isSubmitting}
          inverted
          onPress={onPreviousPress}
          testID={`${TEST_ID}.previousButton`}
          title={content.previousButton}
        />
      )}
    </Accordion>
  );
}

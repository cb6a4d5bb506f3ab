/*
 * Presents a self-confirmation request either as a card with a button that checks its status, or
 * as the status itself once one is known. The state lives in useSelfConfirmation, and the drawer
 * for making a request is rendered next to both views.
 */
import { Button, Card, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { SelfConfirmationDrawer } from './SelfConfirmationDrawer';
import { SelfConfirmationStatus } from './SelfConfirmationStatus';
import { type SelfConfirmationProps, useSelfConfirmation } from './useSelfConfirmation';

function SelfConfirmationButton({ loading, onPress }: { loading: boolean; onPress: () => void }) {
  const {
    content: { selfConfirmation: content },
    styles,
  } = useBenefitsContextOnly();
  return (
    <Card flat styles={styles.parts.card}>
      <Text>{content.description}</Text>
      <Button
        small
        loading={loading}
        onPress={onPress}
        testID="benefits.selfconfirmation.button"
        title={content.checkStatus}
      />
    </Card>
  );
}

/** Shows where the member's request for a benefit stands, and offers to make one where there is none. */
export function SelfConfirmation(props: SelfConfirmationProps) {
  const { benefitTypeCode, coverageKey } = props;
  // benefitClaimStatus stays undefined when the check finds no request, so the button remains
  // while the drawer opens. A successful submission sets it, and the status then replaces the
  // button.
  const { benefitClaimStatus, isDrawerVisible, loading, onCheckClaimBenefitStatusPress, onModalClose, onSubmitted } =
    useSelfConfirmation(props);

  // The drawer stays outside the condition so that it is not remounted, and does not lose its own
  // state, when the button gives way to the status.
  return (
    <>
      {benefitClaimStatus ? (
        <SelfConfirmationStatus benefitClaimStatus={benefitClaimStatus} />
      ) : (
        <SelfConfirmationButton loading={loading} onPress={onCheckClaimBenefitStatusPress} />
      )}
      <SelfConfirmationDrawer
        benefitTypeCode={benefitTypeCode}
        coverageKey={coverageKey}
        onClose={onModalClose}
        onSubmitted={onSubmitted}
        visible={isDrawerVisible}
      />
    </>
  );
}

/*
 * Draws one payment method as a card: its title, the caller's details as children, and a row of
 * links. The card holds no state. The default flag picks between a tag and the link that makes
 * this method the default, and pressing a link runs the handler the caller passed in.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Card, Link, Tag, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';

interface Action {
  accessibilityLabel: string;
  onPress: () => void;
}

interface PaymentMethodCardProps {
  children: ReactNode;
  disabled: boolean;
  /**
   * Leaving it out counts as false, so the card offers the link and shows no tag.
   */
  isDefault?: boolean;
  makeDefault: Action;
  /**
   * Without it the card has no delete link, as with the paper check.
   */
  remove?: Action;
  title: string;
}

export function PaymentMethodCard({
  children,
  disabled,
  isDefault,
  makeDefault,
  remove,
  title,
}: PaymentMethodCardProps) {
  const { content, styles } = useClaimsContextOnly();
  const texts = content.onlineClaimsSubmission.uploadClaim;
  const link = { accessibilityRole: 'button', disabled } as const;

  return (
    <Card styles={{ container: styles.editReimbursement.card }}>
      <View style={styles.submissionStep.row}>
        <Text h5>{title}</Text>
        {isDefault && <Tag color="success" label={texts.addReimbursement.default} numberOfLines={2} />}
      </View>
      {children}
      <View style={styles.editReimbursement.linkContainer}>
        {!isDefault && (
          <Link
            {...link}
            {...makeDefault}
            label={texts.saveAsDefault}
            testID="claim.onlineClaimSubmission.stepFour.editReimbursement.default.paymentMethod"
          />
        )}
        {remove && (
          <Link
            {...link}
            {...remove}
            label={texts.delete}
            testID="claim.onlineClaimSubmission.stepFour.editReimbursement.delete.paymentMethod"
          />
        )}
      </View>
    </Card>
  );
}

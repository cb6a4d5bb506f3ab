/*
 * Shows one extra benefit in a drawer and leads through choosing it. The step is owned by the
 * caller: the choose button moves it to confirming, which opens the popup, and the popup's confirm
 * button calls onSave. The drawer is visible in every step but closed, so it stays up while saving
 * and after a failure, when an alert appears and the choice can be made again.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Benefits } from '@core/models';
import { CheckBox, Drawer, Field, InlineAlert, List, Popup, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitsSsbciKey } from '../../components/Details/BenefitsSsbciKey';
import type { EssentialExtraBenefit } from '../../contract';
import { BenefitType } from '../../services/types';
import { TransportationBenefit } from './TransportationBenefit';
import type { ChoiceStep } from './useEssentialExtraBenefits';

interface EssentialExtraDrawerProps {
  benefit: EssentialExtraBenefit;
  canSelect: boolean;
  /**
   * A request to close, not a notice: the drawer hides only once the step becomes closed, and the
   * hook's close ignores the request while saving.
   */
  onClose: () => void;
  onSave: () => void;
  setStep: (step: ChoiceStep) => void;
  step: ChoiceStep;
}

export function EssentialExtraDrawer({
  benefit,
  canSelect,
  onClose,
  onSave,
  setStep,
  step,
}: EssentialExtraDrawerProps) {
  const {
    content: { essentialExtraBenefits: content },
    styles,
  } = useBenefitsContextOnly();
  const { benefitType, description, details, isSelected, name, requiresChronicCondition, vendorInfo } = benefit;
  // Held here and not in the hook, so the tick survives a cancelled popup and a failed save, and
  // is lost when another benefit's drawer replaces this one.
  const [hasCondition, setHasCondition] = useState(false);
  // When false, both the choose button and the condition checkbox are left out, and the drawer
  // only informs.
  const isOffered = canSelect && !isSelected;
  // A benefit that requires a chronic condition keeps the button disabled until the box is ticked.
  // For other benefits the box is not shown and hasCondition has no effect.
  const choose = {
    disabled: requiresChronicCondition && !hasCondition,
    loading: step === 'saving',
    // Sends nothing yet; it only opens the popup.
    onPress: () => setStep('confirming'),
    title: content.choose,
  };
  // Shared by the popup's cancel button and its dismissal. Going back to reading hides the popup
  // and leaves the drawer open, where the closed step would hide the drawer too.
  const keepReading = () => setStep('reading');

  return (
    <Drawer
      buttons={isOffered ? [choose] : undefined}
      onRequestClose={onClose}
      testID="benefits.essentialExtra"
      title={name}
      visible={step !== 'closed'}
    >
      <View style={styles.parts.section}>
        {step === 'failed' && <InlineAlert type="error">{content.saveError}</InlineAlert>}
        <Text h5>{description}</Text>
        <List bodySmall>{details}</List>
        {benefitType === BenefitType.TRANSPORTATION && vendorInfo && <TransportationBenefit vendorInfo={vendorInfo} />}
        {requiresChronicCondition && (
          <BenefitsSsbciKey
            benefitsCategoryName={Benefits.BenefitsCategoryName.ESSENTIAL_BENEFITS}
            hasSelfConfirmationDisclaimer={isOffered}
          />
        )}
        {requiresChronicCondition && isOffered && (
          <Field reverse label={content.confirmCondition} type="checkbox">
            <CheckBox checked={hasCondition} onPress={() => setHasCondition(!hasCondition)} />
          </Field>
        )}
      </View>
      <Popup
        buttons={[
          { onPress: keepReading, style: 'cancel', text: content.cancel },
          { onPress: onSave, text: content.confirm },
        ]}
        message={content.confirmMessage}
        onRequestClose={keepReading}
        title={formatLabel(content.confirmTitle, { benefitName: name })}
        visible={step === 'confirming'}
      />
    </Drawer>
  );
}

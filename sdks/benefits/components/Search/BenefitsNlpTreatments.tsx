/*
 * Lists treatments as links and asks for confirmation before going on. A press passes the
 * treatment to the hook and opens the popup, which offers the way back to the benefits or onward.
 * One popup serves the whole list and its buttons name no treatment, so the pressed one has to be
 * remembered in the hook.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { Link, Popup, Text } from '@ui';

import type { NlpTreatment } from '../../contract';
import { BenefitsNlpDivider } from './BenefitsNlpDivider';
import { useBenefitsNlpTreatments } from './useBenefitsNlpTreatments';

interface BenefitsNlpTreatmentsProps {
  onTreatmentListDrawerClose: () => void;
  treatments: NlpTreatment[];
}

/**
 * The callback that closes the surrounding drawer goes to the hook and is not called here
 * directly.
 */
export function BenefitsNlpTreatments({ onTreatmentListDrawerClose, treatments }: BenefitsNlpTreatmentsProps) {
  const {
    closeReroRaroConfirmationPopup,
    content,
    navigateToReroRaro,
    openReroRaroConfirmationPopup,
    returnToBenefitSearch,
    showReroRaroConfirmationPopup,
    styles,
  } = useBenefitsNlpTreatments(onTreatmentListDrawerClose);
  const popup = content.reroRaroConfirmationPopup;

  // Id and name form the key together, so entries that share an id but not a name stay apart. The
  // divider precedes each item but the first: three treatments get two lines.
  return (
    <View style={styles.parts.stack}>
      <Text>{content.treatmentListHeaderDesc}</Text>
      <Text h5>{content.treatmentListHeader}</Text>
      {treatments.map((treatment, index) => (
        <Fragment key={treatment.id + treatment.name}>
          {index > 0 && <BenefitsNlpDivider fullWidth />}
          <Link label={treatment.name} onPress={() => openReroRaroConfirmationPopup(treatment)} />
        </Fragment>
      ))}
      <Popup
        buttons={[
          {
            onPress: returnToBenefitSearch,
            style: 'cancel',
            testID: 'benefitSummary.reroRaroConfirmationPopup.returnToBenefitsButton',
            text: popup.returnToBenefits,
          },
          {
            onPress: navigateToReroRaro,
            testID: 'benefitSummary.reroRaroConfirmationPopup.continueButton',
            text: popup.continue,
          },
        ]}
        message={popup.message}
        onRequestClose={closeReroRaroConfirmationPopup}
        title={popup.title}
        visible={showReroRaroConfirmationPopup}
      />
    </View>
  );
}

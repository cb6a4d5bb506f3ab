import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { AppUrl } from '@core/models';
import { Link, Popup, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type NlpTreatment } from '../../contract';
import { BenefitsNlpDivider } from './BenefitsNlpDivider';

const { ACTIONS } = BENEFITS_TAGS;

interface BenefitsNlpTreatmentsProps {
  onTreatmentListDrawerClose: () => void;
  treatments: NlpTreatment[];
}

export function BenefitsNlpTreatments({ onTreatmentListDrawerClose, treatments }: BenefitsNlpTreatmentsProps) {
  const {
    content: { benefitNlpSearch: content },
    metrics,
    navigationHandler,
    styles,
  } = useBenefitsContextOnly();
  const popup = content.reroRaroConfirmationPopup;
  const [chosen, setChosen] = useState<NlpTreatment>();
  const closeReroRaroConfirmationPopup = () => setChosen(undefined);

  function openReroRaroConfirmationPopup(treatment: NlpTreatment) {
    metrics.trackAction(
      formatLabel(ACTIONS.BENEFITS_COVERAGE_SEARCH_PROCEDURE_LIST, { treatmentName: treatment.name }),
    );
    setChosen(treatment);
  }

  function returnToBenefitSearch() {
    metrics.trackAction(ACTIONS.FIND_CARE_AND_COSTS_RETURN_TO_BENEFITS_SEARCH);
    closeReroRaroConfirmationPopup();
    onTreatmentListDrawerClose();
  }

  function navigateToReroRaro() {
    metrics.trackAction(ACTIONS.FIND_CARE_AND_COSTS_CONTINUE);
    closeReroRaroConfirmationPopup();
    if (!chosen) return;
    onTreatmentListDrawerClose();
    navigationHandler.linkTo({ action: AppUrl.FIND_CARE_SEARCH, params: { procedureCode: chosen.id } });
  }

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
        visible={chosen !== undefined}
      />
    </View>
  );
}

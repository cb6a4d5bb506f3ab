/*
 * Asks why the doctor is being changed, from the reasons that arrive as route params. The hook
 * joins those params with the choices in the shared context, and the component draws what it
 * returns. A pick is written to the context, comes back as `selectedReason` and is matched against
 * the offered list, so Next opens the review only with a reason offered here.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { Radio, ScrollView, Text } from '@ui';

import { type AssignPcpParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useAssignPcpContext } from './AssignPcpContext';
import { StepButtons } from './StepButtons';
import { StepTitle } from './StepTitle';

function usePcpSelectChangeReason() {
  const { changeReasons } = useRoute<RouteProp<AssignPcpParamList, Screen.PCP_SELECT_CHANGE_REASON>>().params;
  const { navigation, provider, selectedMember, selectedPcpId, selectedPlan, selectedReason, update } =
    useAssignPcpContext();
  // A reason kept from a former plan counts only if it is offered here.
  const chosen = changeReasons.find(({ code }) => code === selectedReason?.code);

  return {
    ...useProviderFinderContext('pcpSelectChangeReason'),
    changeReasons,
    chosen,
    onNext() {
      // The button is disabled only for want of a reason; if the member, id or plan is missing, a
      // press does nothing.
      if (!chosen || !selectedMember || !selectedPcpId || !selectedPlan) return;
      navigation.navigate(Screen.REVIEW_PCP_UPDATE, {
        provider,
        selectedChangeReason: chosen,
        selectedMember,
        selectedPcpId,
        selectedPlan,
      });
    },
    onPrevious: navigation.goBack,
    // The radio hands over a bare code, but the context keeps the whole reason, since the review
    // shows its label too.
    onReasonChange: (code: string) => update({ selectedReason: changeReasons.find((reason) => reason.code === code) }),
  };
}

export function PcpSelectChangeReason() {
  const { changeReasons, chosen, content, onNext, onPrevious, onReasonChange, styles } = usePcpSelectChangeReason();
  return (
    <ScrollView contentContainerStyle={styles.container}>
      <Text>{content.description}</Text>
      <StepTitle>{content.selectReason}</StepTitle>
      <Radio
        accessibilityLabel={content.selectReason}
        items={changeReasons.map(({ code, label }) => ({ label, value: code }))}
        onValueChange={onReasonChange}
        value={chosen?.code}
      />
      <StepButtons
        disabled={!chosen}
        next={content.next}
        onNext={onNext}
        onPrevious={onPrevious}
        previous={content.previous}
      />
    </ScrollView>
  );
}

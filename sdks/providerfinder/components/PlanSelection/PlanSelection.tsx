/*
 * Renders the plan drawer in one of two forms. With several plans it is a radio list with confirm
 * and cancel buttons, and otherwise it names the selected plan and has no buttons. The choice and
 * its effects live in usePlanSelection.
 */
import { Drawer, Radio, Text } from '@ui';

import { ContractDetails } from './ContractDetails';
import { DrawerActionType, usePlanSelection } from './usePlanSelection';

/** Chooses the plan to search in, or names the only one. */
export function PlanSelection({ onDismiss, visible }: { onDismiss: () => void; visible: boolean }) {
  // selectedPlan is the unconfirmed choice. Until a radio is touched it is undefined, and the list
  // marks the plan from the finder's state.
  const {
    content,
    contractKeys,
    defaultPlanName,
    hasPlansToSelect,
    onRequestClose,
    onSelectedPlanChange,
    onSelectPlanPress,
    selectedPlan,
    state,
    styles,
    testId,
  } = usePlanSelection({ onDismiss });

  // A key without a contract record yields an empty array, which flatMap drops, so the list has no
  // blank rows.
  const items = contractKeys.flatMap((key) => {
    const contract = state.contracts[key];
    return contract
      ? {
          accessibilityLabel: contract.coverages[0]?.planName,
          label: <ContractDetails contract={contract} />,
          value: key,
        }
      : [];
  });
  const buttons = [
    { onPress: onSelectPlanPress, testID: 'select-plan-button', title: content.selectPlanButton },
    {
      inverted: true,
      // Cancelling and closing share one handler and differ in the action that is tracked.
      onPress: () => onRequestClose(DrawerActionType.CANCEL),
      testID: 'cancel-button',
      title: content.cancelButton,
    },
  ];

  return (
    <Drawer
      buttons={hasPlansToSelect ? buttons : undefined}
      onRequestClose={() => onRequestClose(DrawerActionType.CLOSE)}
      testID={testId('drawer')}
      title={hasPlansToSelect ? content.title : content.yourPlan}
      visible={visible}
    >
      {hasPlansToSelect ? (
        <Radio
          accessibilityLabel={content.title}
          items={items}
          onValueChange={onSelectedPlanChange}
          value={selectedPlan ?? state.selectedPlan}
        />
      ) : (
        <Text h5 style={styles.defaultPlanName}>
          {defaultPlanName}
        </Text>
      )}
    </Drawer>
  );
}

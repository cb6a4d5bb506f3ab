import { useRef } from 'react';
import { View } from 'react-native';

import { AppUrl } from '@core/models';
import { ArrowLink, ExampleIdCard, Text, Tooltip, type TooltipHandle } from '@ui';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { FAMILY_ACCOUNTS_ANALYTICS } from '../../tags';
import { addFamilyMemberStyles } from './addFamilyMemberStyles';

const { ACTIONS } = FAMILY_ACCOUNTS_ANALYTICS;

export function FamilyMemberTooltip({ onContactUs }: { onContactUs?: () => void }) {
  const { content, metrics, navigationHandler, theme } = useFamilyAccountsContext();
  const tooltipRef = useRef<TooltipHandle>(null);
  const { heading, memberServices, title } = content.familyMemberInfoDrawer;

  function onContactMemberServicesPress() {
    metrics.trackAction(ACTIONS.SELECT_DEPENDENT_FAMILY_MEMBER_MODAL_CONTACT_MEMBER_SERVICES_LINK);
    tooltipRef.current?.toggle();
    if (onContactUs) onContactUs();
    else navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
  }

  const onToggle = (opened: boolean) =>
    metrics.trackAction(
      opened
        ? ACTIONS.ADD_FAMILY_MEMBER_MODAL_FAMILY_MEMBER_INFO_ICON
        : ACTIONS.SELECT_DEPENDENT_FAMILY_MEMBER_MODAL_CLOSE_ICON,
    );

  const body = (
    <View style={addFamilyMemberStyles(theme).tooltipBody}>
      <Text testID="familyAccounts.addFamilyMember.familyMemberInfoDrawer.subTitle">{title}</Text>
      <ArrowLink
        label={memberServices}
        onPress={onContactMemberServicesPress}
        testID="familyAccounts.addFamilyMember.familyMemberInfoDrawer.contactMemberServicesLink"
      />
    </View>
  );
  return (
    <Tooltip
      body={body}
      onToggle={onToggle}
      ref={tooltipRef}
      testID="familyAccounts.addFamilyMember.familyMemberInfoDrawer.title"
      title={heading}
    />
  );
}

export function MemberIdTooltip() {
  const { content, metrics, theme } = useFamilyAccountsContext();
  const { exampleCard, memberIdHeading, memberIdTitle } = content.memberIdDrawer;

  function onToggle(opened: boolean) {
    if (opened) metrics.trackAction(ACTIONS.ADD_FAMILY_MEMBER_MODAL_MEMBER_ID_INFO_ICON);
  }

  const body = (
    <View style={addFamilyMemberStyles(theme).tooltipBody}>
      <Text testID="familyAccounts.addFamilyMember.memberIdInfoDrawer.subTitle">{memberIdTitle}</Text>
      <ExampleIdCard label={exampleCard} />
    </View>
  );
  return (
    <Tooltip
      body={body}
      onToggle={onToggle}
      testID="familyAccounts.addFamilyMember.memberIdInfoDrawer.title"
      title={memberIdHeading}
    />
  );
}

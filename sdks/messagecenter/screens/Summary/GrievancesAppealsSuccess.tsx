/*
 * Shows a drawer that confirms a submitted grievance or appeal and offers to submit another or to
 * get in touch. Visibility, request type and handlers come from the hook; only the wording is put
 * together here.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { MessageCenter } from '@core/models';
import { Drawer, Text } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';
import { useGrievancesAppealsSuccess } from './useGrievancesAppealsSuccess';

export function GrievancesAppealsSuccess() {
  const { content, styles } = useMessageCenterContextOnly();
  const { isVisible, onCloseDrawerPress, onContactUsPress, onSubmitAnotherPress, requestType } =
    useGrievancesAppealsSuccess();
  const texts = content.summary.grievancesAppealsSuccessDrawer;
  // Anything but an appeal, a type not yet set included, is worded as a grievance. The chosen word
  // fills both the first button's title and the sentence in the drawer.
  const type = requestType === MessageCenter.GrievancesAppealsType.APPEAL ? texts.appeal : texts.grievance;

  // The first is the filled main button, the second is inverted to stand back behind it.
  const buttons = [
    {
      onPress: onSubmitAnotherPress,
      testID: 'messageCenter.summary.successDrawer.submitAnother',
      title: formatLabel(texts.submitAnother, { type }),
    },
    {
      inverted: true,
      onPress: onContactUsPress,
      testID: 'messageCenter.summary.successDrawer.contactUs',
      title: texts.contactUs,
    },
  ];
  return (
    <Drawer buttons={buttons} onRequestClose={onCloseDrawerPress} title={texts.title} visible={isVisible}>
      <View style={styles.page.section}>
        <Text h5>{formatLabel(texts.hasBeenSubmitted, { type })}</Text>
        <Text>{texts.responseGoal}</Text>
      </View>
    </Drawer>
  );
}

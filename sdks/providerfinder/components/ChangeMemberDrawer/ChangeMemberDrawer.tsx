/*
 * Lists the family members as radio buttons in a drawer, each with avatar, name, date of birth and
 * any notes on cover and subscription. The hook decides who is eligible and what a press does, and
 * this component only draws the result. Members who are not eligible stay in the list, but cannot
 * be pressed.
 */
import { View } from 'react-native';

import { formatDate } from '@core/format';
import { DateFormat } from '@core/models';
import { Drawer, Link, Tag, Text, Touchable } from '@ui';

import { MemberAvatar } from '../MemberAvatar/MemberAvatar';
import { type ChangeMemberDrawerParams, useChangeMemberDrawer } from './useChangeMemberDrawer';

interface ChangeMemberDrawerProps extends ChangeMemberDrawerParams {
  /** The way to those whom the selected plan does not cover. */
  onChangePlanPress: () => void;
  visible: boolean;
}

/** Chooses whom of the family to find care for. */
export function ChangeMemberDrawer({ onChangePlanPress, visible, ...params }: ChangeMemberDrawerProps) {
  const { allMembers, content, onDismiss, onMemberPress, styles, testId } = useChangeMemberDrawer(params);

  // The change-plan link appears as soon as one member is not eligible. With a family of three of
  // whom one is not covered, two rows can be pressed, the third is dimmed with its note, and the
  // link stands below. During the first selection everyone counts as eligible, so neither note nor
  // link is shown.
  return (
    <Drawer onRequestClose={onDismiss} testID={testId('drawer')} title={content.title} visible={visible}>
      <Text style={styles.instructions}>{content.instructions}</Text>
      <View aria-label={content.instructions} role="radiogroup">
        {allMembers.map((member) => (
          <Touchable
            key={member.primaryId}
            aria-checked={member.selectedMember}
            disabled={!member.isEligible}
            onPress={() => onMemberPress(member)}
            role="radio"
            style={[styles.cardContainer, !member.isEligible && styles.cardContainerForNonEligible]}
            testID={`member-${member.primaryId}`}
          >
            <MemberAvatar
              disabled={!member.isEligible}
              inverted={!member.selectedMember}
              member={member}
              selected={member.selectedMember}
            />
            <View style={styles.memberContentContainer}>
              <Text h5 style={styles.memberName}>
                {`${member.firstName} ${member.lastName}`}
              </Text>
              <Text bodySmall>{formatDate(member.dateOfBirth, DateFormat.MM_DD_YY)}</Text>
              {!member.isEligible && (
                <Text caption style={styles.notCovered}>
                  {content.notCovered}
                </Text>
              )}
            </View>
            {member.isSubscriber && <Tag label={content.subscriber} styles={{ container: styles.subscriberTag }} />}
          </Touchable>
        ))}
      </View>
      {allMembers.some(({ isEligible }) => !isEligible) && (
        <Link
          label={content.changePlan}
          onPress={() => {
            // Calls the caller's close handler directly instead of onDismiss, which would also
            // track a press on the close icon. The drawer is asked to close before the plan change
            // begins.
            params.onRequestClose();
            onChangePlanPress();
          }}
          role="button"
          testID={testId('changePlan')}
        />
      )}
    </Drawer>
  );
}

/*
 * Draws the card of an advocate or a manager. Pressing its upper part hands the member back to the
 * parent through onMemberPress, while the phone link in the footer stands outside that area and
 * acts by itself. The footer is left out when there is no phone.
 */
import { View } from 'react-native';

import { formatPhoneNumber } from '@core/format';
import type { CareTeamMember } from '@sdks/careteam/contract';
import { Card, PhoneLink, Tag, Text, Touchable } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

interface CareTeamAdvocatesProps {
  /**
   * Chooses the text of the tag only; the rest of the card is the same for both.
   */
  isManager: boolean;
  member: CareTeamMember;
  onMemberPress: (member: CareTeamMember) => void;
}

const LOCAL_DIGITS = 10;

/** A number with a country code, or whatever else stands before the area code, keeps that apart. */
export function formatAdvocatePhone(number: string): string {
  // Splitting from the end leaves a prefix of any length whole: 1-800-555-0144 becomes
  // 18005550144, then 1 and 8005550144, and is shown as 1 (800) 555-0144. With ten digits or fewer
  // the first part is empty and is filtered out, so no space leads the number.
  const stripped = number.replaceAll('-', '');
  const local = formatPhoneNumber(stripped.slice(-LOCAL_DIGITS), '($1) $2-$3');
  return [stripped.slice(0, -LOCAL_DIGITS), local].filter(Boolean).join(' ');
}

/** Someone who helps the member find their way, rather than treats them. */
export function CareTeamAdvocates({ isManager, member, onMemberPress }: CareTeamAdvocatesProps) {
  const { content, getIllustration, styles } = useProviderFinderContext('careTeamAdvocates');
  // Spaces in the name become underscores in the test id, as in member.Max_Frey. Without a name
  // there is no test id.
  const { fullName, phone } = member;

  return (
    <Card flat noPadding styles={{ container: styles.container }}>
      <Touchable
        onPress={() => onMemberPress(member)}
        style={styles.cardRow}
        testID={fullName && `member.${fullName.replaceAll(' ', '_')}`}
      >
        {getIllustration('CARD_GENERIC', { style: styles.image })}
        <View style={styles.content}>
          <Text h5 style={styles.name}>
            {fullName}
          </Text>
          <Tag
            color="success"
            label={isManager ? content.manager : content.advocate}
            styles={{ container: styles.tag }}
          />
          <Text caption style={styles.description}>
            {content.connectInfo}
          </Text>
        </View>
      </Touchable>
      {phone && (
        <View style={styles.footer}>
          <PhoneLink
            adobeTag={PROVIDER_FINDER_TAGS.ACTIONS.CARE_TEAM_PHONE_NUMBER_LINK}
            displayNumber={formatAdvocatePhone(phone.number)}
            icon
            phoneNumber={phone.number}
            style={styles.phoneLink}
          />
        </View>
      )}
    </Card>
  );
}

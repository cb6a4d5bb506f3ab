/*
 * Draws the card of one care team member. The upper part holds name, specialty and address and can
 * be pressed if the parent allows it. The footer holds the links: a provider's phone, the health
 * system, and whatever the parent passes as children.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatAddress, formatLabel, formatPhoneNumber } from '@core/format';
import type { CareTeamMember } from '@sdks/careteam/contract';
import { Card, Link, PhoneLink, Tag, Text, Touchable } from '@ui';

import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { useRowFocus } from '../ProviderDetails/detailsFocus';

interface CareTeamItemProps {
  /** At the foot of the card. */
  children?: ReactNode;
  /**
   * Adds a tag under the name; it has no effect on presses or links.
   */
  isPcp?: boolean;
  /**
   * The number is drawn here only for type provider. For others CareTeamEntries passes a
   * CareTeamPhoneLink as a child, which in turn draws nothing for providers, so no number shows
   * twice.
   */
  member: CareTeamMember;
  /** Without it the card cannot be pressed. */
  onPress?: () => void;
}

/**
 * The footer lies outside the Touchable, so its links still work when the card itself is disabled.
 * Without onPress the button role is dropped too, so that screen readers do not announce a button
 * that does nothing.
 */
export function CareTeamItem({ children, isPcp = false, member, onPress }: CareTeamItemProps) {
  const { content, getIllustration, navigation, styles, testId } = useProviderFinderContext('careTeamItem');
  // A nickname takes the heading and moves the full name to a line below. Without one, or with an
  // empty one, the full name is the heading and is not repeated.
  const { address, fullName = '', healthSystem, nickName, phone, specialty } = member;
  // Can be an empty string when the address has no usable parts. The optional texts therefore
  // choose null explicitly, since React Native does not accept a bare string outside a Text.
  const place = address && [address.streetAddress1, formatAddress(address)].filter(Boolean).join(', ');

  return (
    <Card flat noPadding styles={{ container: styles.container }}>
      <Touchable
        ref={useRowFocus(member.providerId)}
        disabled={!onPress}
        onPress={onPress}
        role={onPress ? 'button' : undefined}
        style={styles.cardRow}
        testID={testId(member.providerId ?? fullName)}
      >
        {getIllustration('CARD_GENERIC', { style: styles.image })}
        <View style={styles.content}>
          <Text h5 style={onPress && styles.enabledMemberName}>
            {nickName || fullName}
          </Text>
          {isPcp && <Tag color="info" label={content.pcp} styles={{ container: styles.tag }} />}
          {nickName ? <Text bodySmall>{fullName}</Text> : null}
          {specialty ? (
            <Text bodySmall style={styles.description}>
              {specialty}
            </Text>
          ) : null}
          {place ? (
            <Text bodySmall style={styles.addressText}>
              {place}
            </Text>
          ) : null}
        </View>
      </Touchable>
      <View style={styles.footer}>
        {member.type === 'provider' && phone && (
          <PhoneLink
            adobeTag={PROVIDER_FINDER_TAGS.ACTIONS.CARE_TEAM_PHONE_NUMBER_LINK}
            displayNumber={formatPhoneNumber(phone.number)}
            icon
            phoneNumber={phone.number}
            style={styles.phoneLink}
          />
        )}
        {healthSystem && (
          <Link
            label={formatLabel(content.healthSystem, { name: healthSystem.name })}
            onPress={() => navigation.navigate(Screen.HEALTH_SYSTEM, { healthSystem })}
            small
            styles={styles.healthSystemLink}
            testID={testId`healthSystem`}
          />
        )}
        {children}
      </View>
    </Card>
  );
}

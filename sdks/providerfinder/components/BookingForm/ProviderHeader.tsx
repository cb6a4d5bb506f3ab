/*
 * Shows the provider's picture, network status, name, specialty, address and a link to call.
 * ProviderHeader gets the data from useProviderHeader and renders nothing while the booking has no
 * provider. The layout switches to stacked styles when the member uses large text.
 */
import { View } from 'react-native';

import { callPhoneNumber } from '@core/device';
import { formatPhoneNumber } from '@core/format';
import { Link, Text, useHasLargeText } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getAvatar } from '../../utils/providerKinds';
import { Avatar } from '../Avatar/Avatar';
import { NetworkBadge } from '../BookingReview/NetworkBadge';
import { useProviderHeader } from './useProviderHeader';

const AVATAR_SIZE = 44;

/**
 * Derived from the hook without its null, so a field added there is offered here too.
 */
type ProviderInfo = NonNullable<ReturnType<typeof useProviderHeader>>;

/**
 * outOfNetwork has three states. The in-network text needs an exact false, because undefined must
 * not be shown as being in network. Specialty and phone are tested with a ternary rather than with
 * &&, which would hand an empty string to the View, where React Native wants strings inside a
 * Text.
 */
function ProviderInfoHeader({ address, avatarImage, name, outOfNetwork, phone, specialty }: ProviderInfo) {
  const { content, styles, testId } = useProviderFinderContext('providerInfoHeader');
  const hasLargeText = useHasLargeText();
  return (
    <View style={[styles.providerHeader, hasLargeText && styles.stackedHeader]}>
      <View style={[styles.avatarContainer, hasLargeText && styles.stackedAvatar]}>
        <View>
          <Avatar avatar={getAvatar({ avatarImage })} size={AVATAR_SIZE} />
          <NetworkBadge outOfNetwork={outOfNetwork} style={styles.iconCircleContainer} />
        </View>
        {outOfNetwork === false && (
          <Text caption style={styles.networkStatusText}>
            {content.inNetwork}
          </Text>
        )}
      </View>
      <View style={[styles.providerInfo, hasLargeText && styles.stackedInfo]}>
        <Text h5 role="heading" style={styles.providerName}>
          {name}
        </Text>
        {specialty ? (
          <Text bodySmall style={styles.specialty}>
            {specialty}
          </Text>
        ) : null}
        <Text bodySmall style={styles.address}>
          {address}
        </Text>
        {phone ? (
          <Link
            label={formatPhoneNumber(phone)}
            onPress={() => callPhoneNumber(phone)}
            styles={styles.callLink}
            testID={testId('call')}
          />
        ) : null}
      </View>
    </View>
  );
}

/** Whom the visit is with. */
export function ProviderHeader() {
  // A null from the hook passes through the && and renders nothing.
  const provider = useProviderHeader();
  return provider && <ProviderInfoHeader {...provider} />;
}

import { View } from 'react-native';

import { formatAddress, formatPhoneNumber } from '@core/format';
import { Text } from '@ui';

import type { Provider } from '../../services/types';

/** The doctor who is being chosen. */
export const NewPcp = ({ address, phone, providerName }: Pick<Provider, 'address' | 'phone' | 'providerName'>) => (
  <View>
    <Text>{providerName}</Text>
    <Text>{address.streetAddress1}</Text>
    <Text>{formatAddress(address)}</Text>
    {phone && <Text>{formatPhoneNumber(phone.number, '($1) $2-$3')}</Text>}
  </View>
);

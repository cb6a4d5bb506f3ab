import { View } from 'react-native';

import { useClaimsContextOnly } from '../ClaimsContext';

export function ClaimsDivider() {
  return <View style={useClaimsContextOnly().styles.claimsDivider.container} />;
}

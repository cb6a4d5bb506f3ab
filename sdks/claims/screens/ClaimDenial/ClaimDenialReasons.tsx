import { View } from 'react-native';

import { NavigationLink, ScrollView, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { ClaimsDivider } from '../../components/ClaimsDivider';
import { Screen } from '../../contract';
import { useParams } from '../../navigation/useParams';

const ID = 'claims.reasonsForDenial';

export function ClaimDenialReasons() {
  const { content, navigation, styles } = useClaimsContext();
  const { claimDenialReasons } = useParams(Screen.REASONS_FOR_CLAIM_DENIAL);
  const { denialCodeText, itemContainer } = styles.reasonsForClaimDenial;

  return (
    <ScrollView testID={`${ID}.container`}>
      {claimDenialReasons.map(({ code, description }, index) => (
        <View key={index} style={itemContainer} testID={`${ID}.${index}`}>
          <Text h5 style={denialCodeText} testID={`${ID}.code.${index}`}>{`*${code}`}</Text>
          <Text testID={`${ID}.description.${index}`}>{description}</Text>
          <ClaimsDivider />
        </View>
      ))}
      <NavigationLink
        label={content.claimDetails.howToAppeal}
        onPress={() => navigation.navigate(Screen.CLAIM_DENIED_APPEAL)}
      />
    </ScrollView>
  );
}

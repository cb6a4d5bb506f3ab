/*
 * Shows the codes and descriptions of a denial, followed by a link to the appeal page. Nothing is
 * loaded here: the reasons arrive as a route parameter, so whoever navigates to this screen has to
 * pass them along.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { NavigationLink, ScrollView, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { ClaimsDivider } from '../../components/ClaimsDivider';
import { type ClaimsParamList, Screen } from '../../contract';

export function ClaimDenialReasons() {
  const { content, navigation, styles } = useClaimsContext();
  const { claimDenialReasons } = useRoute<RouteProp<ClaimsParamList, Screen.REASONS_FOR_CLAIM_DENIAL>>().params;
  const { denialCodeText, itemContainer } = styles.reasonsForClaimDenial;

  // The index serves as key, so two reasons with the same code don't clash. The asterisk belongs
  // to the display and not to the data: a code of 12 is shown as *12.
  return (
    <ScrollView testID="claims.reasonsForDenial.container">
      {claimDenialReasons.map(({ code, description }, index) => (
        <View key={index} style={itemContainer} testID={`claims.reasonsForDenial.${index}`}>
          <Text h5 style={denialCodeText} testID={`claims.reasonsForDenial.code.${index}`}>{`*${code}`}</Text>
          <Text testID={`claims.reasonsForDenial.description.${index}`}>{description}</Text>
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

import { View } from 'react-native';

import { InlineBoundary, ScrollView } from '@ui';

import { ChangeLocationDrawer } from '../../components/ChangeLocationDrawer/ChangeLocationDrawer';
import { ChangeMemberDrawer } from '../../components/ChangeMemberDrawer/ChangeMemberDrawer';
import { InformationDrawer } from '../../components/InformationDrawer/InformationDrawer';
import { InformationDrawerContextProvider } from '../../components/InformationDrawer/InformationDrawerContext';
import { MemberNotInPlanDrawer } from '../../components/MemberNotInPlanDrawer/MemberNotInPlanDrawer';
import { PlanSelection } from '../../components/PlanSelection/PlanSelection';
import { MacroCosts } from './MacroCosts';
import { MoreSearchOptions } from './MoreSearchOptions';
import { ReroRaroLandingDisclaimer } from './ReroRaroLandingDisclaimer';
import { SearchAndResultsHeader } from './SearchAndResultsHeader';
import { useReroRaroLanding } from './useReroRaroLanding';

function Landing() {
  const landing = useReroRaroLanding();
  const { contractUid, planKey, prefix, scrollY, styles } = landing;

  return (
    <View style={styles.keyboardAvoidView}>
      <SearchAndResultsHeader
        onLocationPress={landing.onLocationSelectionToggle}
        onMemberPress={landing.hasFamily ? landing.onChangeMemberDrawerToggle : undefined}
        onPlanPress={landing.onPlanSelectionToggle}
        scrollY={scrollY}
      />
      <ScrollView
        contentContainerStyle={styles.contentContainer}
        onScroll={({ nativeEvent }) => scrollY.set(nativeEvent.contentOffset.y)}
        testID={landing.testId('content')}
      >
        <InlineBoundary key={`options ${planKey}`}>
          <MoreSearchOptions
            contractUid={contractUid}
            isLegacyFlow={false}
            onCardPress={landing.onMoreOptionPress}
            prefix={prefix}
          />
        </InlineBoundary>
        <MacroCosts key={`costs ${planKey}`} />
        <ReroRaroLandingDisclaimer />
      </ScrollView>

      <ChangeMemberDrawer
        initialMemberSelection={landing.initialMemberSelection}
        onRequestClose={landing.onChangeMemberDrawerToggle}
        visible={landing.showChangeMemberDrawer}
      />
      <MemberNotInPlanDrawer
        onChangePlanPress={landing.onPlanSelectionToggle}
        onRequestClose={landing.onMemberNotInPlanDrawerToggle}
        visible={landing.showMemberNotInPlanDrawer}
      />
      <PlanSelection onDismiss={landing.onPlanSelectionToggle} visible={landing.showPlanSelection} />
      <ChangeLocationDrawer onDismiss={landing.onLocationSelectionToggle} visible={landing.showLocationTypeSelector} />
      <InformationDrawer />
    </View>
  );
}

export const ReroRaroLanding = () => (
  <InformationDrawerContextProvider>
    <Landing />
  </InformationDrawerContextProvider>
);

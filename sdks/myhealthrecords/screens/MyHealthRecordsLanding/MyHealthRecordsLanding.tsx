/*
 * The landing screen: banners on top, then a card for each kind of record, the recent records and
 * a link to import more. MyHealthRecordsLanding tracks the view and hands the banners to the
 * template, while LandingBody renders as the template's child. The cards come from a fixed table,
 * and pressing one navigates to its screen.
 */
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { NavigationLink } from '@ui';

import { SubcategoryTemplate } from '../../components/SubcategoryTemplate/SubcategoryTemplate';
import { Screen } from '../../contract';
import { MhrIllustrationAsset } from '../../illustrations';
import { useMyHealthRecordsContext } from '../../MyHealthRecordsContext';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';
import { HealthPassBanner, MyFhrBanner } from './Banners';
import { MenuCard } from './MenuCard';
import { RecentRecords } from './RecentRecords';

/**
 * Cards appear in this order. Each name is a key of the content, both for the title and for the
 * hint under landing.menu, and also ends the test id, so renaming one touches all three. The
 * constant assertion keeps the names literal, so the compiler can check those lookups.
 */
const CARDS = [
  { illustration: MhrIllustrationAsset.LAB_RESULTS, name: 'labResults', screen: Screen.LAB_RESULTS_LANDING },
  { illustration: MhrIllustrationAsset.HEALTH_CONDITION, name: 'healthConditions', screen: Screen.HEALTH_CONDITIONS },
  { illustration: MhrIllustrationAsset.PHARMACY, name: 'medications', screen: Screen.MEDICATIONS },
  { illustration: MhrIllustrationAsset.MEDICAL_CARE, name: 'immunizations', screen: Screen.IMMUNIZATIONS_VACCINES },
] as const;

/**
 * Recent records have a boundary of their own, so an error there leaves the cards and the import
 * link working. The cards need no request of their own and can show before any record has loaded.
 */
function LandingBody() {
  const { content, getIllustration, navigation, styles, theme } = useMyHealthRecordsContext();
  return (
    <>
      <View style={styles.myHealthRecordsLanding.menuCardContainer}>
        {CARDS.map(({ illustration, name, screen }) => (
          <MenuCard
            key={name}
            accessibilityHint={content.landing.menu[name]}
            accessibilityLabel={content[name].title}
            icon={getIllustration(illustration, { style: styles.menuCard.icon })}
            onPress={() => navigation.navigate(screen)}
            testID={`myHealthRecords.landing.${name}`}
            title={content[name].title}
          />
        ))}
      </View>
      <theme.errorBoundary.inline>
        <RecentRecords />
      </theme.errorBoundary.inline>
      <NavigationLink
        icon={getIllustration(MhrIllustrationAsset.IMPORT_RECORDS_BANNER)}
        label={content.landing.importRecords}
        onPress={() => navigation.navigate(Screen.IMPORT_RECORDS)}
        styles={styles.myHealthRecordsLanding.importRecordsLink}
        testID="myHealthRecords.landing.importRecords"
      />
    </>
  );
}

export function MyHealthRecordsLanding() {
  useAnalyticsOnFocus({ tag: MY_HEALTH_RECORDS_TAGS.STATES.VIEW_LANDING });
  // Passed as one node; each banner decides for itself whether to render, so this fragment can
  // turn out empty.
  const banners = (
    <>
      <HealthPassBanner />
      <MyFhrBanner />
    </>
  );
  return (
    <SubcategoryTemplate banner={banners}>
      <LandingBody />
    </SubcategoryTemplate>
  );
}

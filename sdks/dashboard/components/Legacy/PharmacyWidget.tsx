import { View } from 'react-native';

import { AppUrl } from '@core/models';
import { Card, CTACard, Text, Touchable, useHasLargeText } from '@ui';

import { DashboardFeatures, LEGACY_DASHBOARD_TAGS } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { DashboardSection } from '../DashboardSection';

const TAGS = LEGACY_DASHBOARD_TAGS.ACTIONS;

const SHORTCUTS = [
  { action: AppUrl.FIND_PHARMACY, name: 'FIND_PHARMACY', tag: TAGS.FIND_PHARMACY, text: 'findPharmacy' },
  {
    action: AppUrl.PRICE_A_MEDICATION,
    name: 'PRICE_MEDICATIONS',
    tag: TAGS.PRICE_MEDICATION,
    text: 'priceMedications',
  },
] as const;

function usePharmacyWidget() {
  const { content, features, metrics, navigationHandler } = useDashboardContextOnly();
  const opener = (tag: string, action: AppUrl) => () => {
    metrics.trackAction(tag);
    navigationHandler.linkTo({ action });
  };
  return {
    onPharmacyPress: opener(TAGS.PHARMACY_VIEW_MORE, AppUrl.PHARMACY_LANDING),
    pharmacyWidgetFeatures: SHORTCUTS.filter(
      ({ action, name }) => features.isEnabled(DashboardFeatures[name]) && navigationHandler.canLinkTo(action),
    ).map(({ action, name, tag, text }) => ({
      illustration: name,
      onPress: opener(tag, action),
      title: content.pharmacy[text],
    })),
  };
}

export function PharmacyWidget() {
  const { content, getIllustration, styles: sheets } = useDashboardContextOnly();
  const { onPharmacyPress, pharmacyWidgetFeatures: shortcuts } = usePharmacyWidget();
  const styles = sheets.pharmacyWidget;
  const asTiles = !useHasLargeText() && shortcuts.length > 1;

  return (
    <DashboardSection
      header={content.pharmacy.title}
      onRightActionPress={onPharmacyPress}
      rightAccessibilityLabel={content.pharmacy.viewMorePharmacy}
      rightActionText={content.pharmacy.moreLink}
    >
      <View style={asTiles && styles.row}>
        {shortcuts.map(({ illustration, onPress, title }) =>
          asTiles ? (
            <Touchable key={title} onPress={onPress} style={styles.tile}>
              <Card row styles={{ container: styles.card }}>
                {getIllustration(illustration, { style: styles.illustration })}
                <Text h5 style={styles.title}>
                  {title}
                </Text>
              </Card>
            </Touchable>
          ) : (
            <CTACard
              key={title}
              icon={getIllustration(illustration) ?? undefined}
              onPress={onPress}
              styles={sheets.dashboardSection.ctaCard}
              testID={`dashboard.pharmacyWidget.${title}`}
              title={title}
            />
          ),
        )}
      </View>
    </DashboardSection>
  );
}

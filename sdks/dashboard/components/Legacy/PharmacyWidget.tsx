/*
 * Lists the pharmacy shortcuts in a dashboard section, either as tiles in a row or as full-width
 * cards. The shortcuts and the handler for the header link come from usePharmacyWidget, and each
 * shortcut brings its own title, illustration and press handler. Both forms use the title as the
 * React key, so titles must differ from one another.
 */
import { View } from 'react-native';

import { Card, CTACard, Text, Touchable, useHasLargeText } from '@ui';

import { useDashboardContextOnly } from '../../DashboardContext';
import { DashboardSection } from '../DashboardSection';
import { usePharmacyWidget } from './usePharmacyWidget';

export function PharmacyWidget() {
  const { content, getIllustration, styles: sheets } = useDashboardContextOnly();
  const { onPharmacyPress, pharmacyWidgetFeatures: shortcuts } = usePharmacyWidget();
  const styles = sheets.pharmacyWidget;
  // Tiles need normal text size and at least two shortcuts. One shortcut alone, or large text with
  // any number of them, gives the card form.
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

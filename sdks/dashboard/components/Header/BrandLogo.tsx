import { Image, View } from 'react-native';

import { useDashboardContextOnly } from '../../DashboardContext';
import { dashboardImage } from '../../pictures/images';

export function BrandLogo() {
  const { content, getImage, state, styles } = useDashboardContextOnly();
  const { brandLogo, poweredByLogo } = state.memberContext;

  const logo = (part: 'logo' | 'poweredByLogo', name: dashboardImage, label: string) => (
    <View accessible aria-label={label} role="img" testID={`dashboard.brandLogo.${part}`}>
      <Image aria-hidden resizeMode="contain" source={getImage(name)} style={styles.brandLogo[part]} />
    </View>
  );

  return (
    <View style={styles.brandLogo.logoContainer} testID="dashboard.brandLogo.logoContainer">
      {logo('logo', dashboardImage.BRAND_LOGO, brandLogo?.image ? brandLogo.clientName : content.brandName)}
      {poweredByLogo?.image ? logo('poweredByLogo', dashboardImage.POWERED_BY_LOGO, poweredByLogo.clientName) : null}
    </View>
  );
}

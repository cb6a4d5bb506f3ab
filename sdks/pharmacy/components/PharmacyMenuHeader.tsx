import { Fragment, useState } from 'react';

import { Icon } from '@core/models';
import { Drawer, NavigationLink, SubsectionHeader, Text, Touchable } from '@ui';

import { usePharmacyLinks } from '../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../PharmacyContext';

export function PharmacyMenuHeader() {
  const { content, getIcon, styles } = usePharmacyContext();
  const linkTo = usePharmacyLinks();
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);
  const close = () => setIsDrawerVisible(false);
  const title = content.pharmacyLanding.pharmacyMenu;

  return (
    <>
      <Touchable
        onPress={() => setIsDrawerVisible(true)}
        style={styles.pharmacyLanding.menuBar}
        testID="pharmacy.landing.pharmacyMenu"
      >
        <Text h5>{title}</Text>
        {getIcon(Icon.MENU_KEBAB, { style: styles.pharmacyLanding.menuIcon })}
      </Touchable>
      <Drawer onRequestClose={close} title={title} visible={isDrawerVisible}>
        {content.pharmacyLandingMenu.map((section) => (
          <Fragment key={section.title}>
            <SubsectionHeader compact title={section.title} />
            {section.data.map(({ label, path }) => {
              const open = linkTo(path);
              if (!open) return null;
              const onMenuLinkPress = () => {
                close();
                open();
              };
              return (
                <NavigationLink key={path} label={label} onPress={onMenuLinkPress} testID={`pharmacy.menu.${path}`} />
              );
            })}
          </Fragment>
        ))}
      </Drawer>
    </>
  );
}

/*
 * Provides the common frame for the drawers about an office: provider name and opening state on
 * top, the caller's content below. The two labels are taken out here, and the remaining props go
 * to the Drawer unchanged.
 */
import { View } from 'react-native';

import { Drawer, type DrawerProps, Text } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import type { ProgramOffice } from '../../contract';

export interface Office {
  office: ProgramOffice;
  openNowLabel: string;
  providerName: string;
}

/**
 * What a parent must supply to a concrete drawer; title, buttons and children are filled in by
 * that drawer itself.
 */
export type OfficeDrawerProps = Office & Pick<DrawerProps, 'onRequestClose' | 'visible'>;

/** A drawer about one office, headed by its provider and whether it is open. */
export function OfficeDrawer({
  children,
  openNowLabel,
  providerName,
  ...drawer
}: Omit<Office, 'office'> & DrawerProps) {
  const { styles } = useCommunityResourcesContext('resourceDetail');
  return (
    <Drawer {...drawer}>
      <View style={styles.drawer}>
        <View>
          <Text style={styles.muted}>{providerName}</Text>
          <Text h5 style={styles.openNow}>
            {openNowLabel}
          </Text>
        </View>
        {children}
      </View>
    </Drawer>
  );
}

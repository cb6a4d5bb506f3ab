/*
 * Renders the drawer that explains a specialty or a kind of care, with title and description
 * looked up by `drawerType`. Type, visibility and the transportation states come from the context,
 * where other components such as the lookup set them. The close button, the contact button and the
 * drawer's own close request all go through the same toggle.
 */
import { formatLabel } from '@core/format';
import { AppUrl, Icon, ProviderFinder } from '@core/models';
import { isOfEnumType } from '@core/utils';
import { ContentRenderer, Drawer, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useInformationDrawer, useInformationDrawerContext } from './InformationDrawerContext';

/**
 * Narrows the drawer type to the specialties that are not eligible. Only for these does the drawer
 * offer the button to contact us.
 */
const isArrangedByPhone = isOfEnumType(ProviderFinder.NotEligibleSpecialty);

/** Says why something cannot be searched for here, or what a special kind of care is. */
export function InformationDrawer() {
  const { content, getIconNode, navigationHandler, styles, testId } = useProviderFinderContext('informationDrawer');
  const { drawerType, isVisible, transportationLocation } = useInformationDrawerContext();
  const { onToggleInformationDrawer } = useInformationDrawer();
  // No type has been chosen yet, so there is no explanation to look up. Closing keeps the type, so
  // the drawer stays mounted and only `visible` changes.
  if (!drawerType) return null;

  const { description, title } = content.explanations[drawerType];
  const isTransportation = drawerType === ProviderFinder.NotEligibleSpecialty.TRANSPORTATION_SPECIALTY;
  function contactUs() {
    // Closes the drawer first, so that it does not stay open over the page the link leads to.
    onToggleInformationDrawer();
    navigationHandler.linkTo({ action: AppUrl.CONTACT_US });
  }

  return (
    <Drawer
      buttons={[
        ...(isArrangedByPhone(drawerType) ? [{ onPress: contactUs, title: content.contactUs }] : []),
        { inverted: true, onPress: onToggleInformationDrawer, title: content.close },
      ]}
      headerAccessoryStart={getIconNode(Icon.INFO, { style: styles.accessoryLeft })}
      onRequestClose={onToggleInformationDrawer}
      testID={testId('drawer')}
      title={title}
      visible={isVisible}
    >
      <ContentRenderer content={description} noScrollView />
      {isTransportation && transportationLocation.length > 0 && (
        <Text style={styles.descriptionTwo}>
          {formatLabel(content.transportationStates, { states: transportationLocation.join(', ') })}
        </Text>
      )}
    </Drawer>
  );
}

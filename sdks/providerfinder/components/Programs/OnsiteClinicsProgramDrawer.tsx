/*
 * Shows an onsite clinic program in a drawer: address, distance, directions, contact links and
 * hours, followed by accordions for its lists. The program prop drives it all, since its presence
 * opens the drawer and supplies the title. Details that are absent leave out their line, link or
 * section.
 */
import { openMap, openOutside } from '@core/device';
import { formatLabel, formatPhoneNumber } from '@core/format';
import { parseFloatSafe } from '@core/models';
import { Accordion, Drawer, ExternalLink, Link, PhoneLink, Stack, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { OnsiteClinicProgram } from '../../services/types';

interface OnsiteClinicsProgramDrawerProps {
  onRequestClose: () => void;
  /** None while the drawer is closed. */
  program?: OnsiteClinicProgram;
}

/**
 * A component of its own, so that it is mounted only with a program and needn't check for one.
 */
function Clinic({ program }: { program: OnsiteClinicProgram }) {
  const { content, styles } = useProviderFinderContext('onsiteClinicsProgramDrawer');
  // The distance is shown with one decimal, so 2.34 reads 2.3, and a distance of 0 is still shown
  // because the test is against undefined. Missing hours become an empty list, which hides their
  // heading as well.
  const { additionalInfo, address, distance, hoursOfOperation = [], phone, webURL } = program;
  // The directions link needs both numbers. They are compared with undefined, so a coordinate of 0
  // keeps the link.
  const [latitude, longitude] = [parseFloatSafe(address.latitude), parseFloatSafe(address.longitude)];
  // The order here is the order on screen. A list that is missing or empty gets no accordion, and
  // the title doubles as the React key, so the three titles must differ.
  const lists = [
    { entries: program.providerTypeLabels, title: content.providerTypes },
    { entries: program.specialities, title: content.specialties },
    { entries: program.procedures, title: content.procedures },
  ];

  return (
    <>
      <Stack gap={12}>
        {additionalInfo && <Text>{additionalInfo}</Text>}
        <Text>
          {[address.streetAddress1, address.streetAddress2].filter(Boolean).join(' ')}
          {`\n${address.city}, ${address.stateName} ${address.zipCode}`}
          {distance !== undefined && `\n${formatLabel(content.distance, { distance: distance.toFixed(1) })}`}
        </Text>
        {latitude !== undefined && longitude !== undefined && (
          <Link
            label={content.directions}
            onPress={() => void openMap({ latitude, longitude }, { directions: true })}
          />
        )}
        {phone && <PhoneLink displayNumber={formatPhoneNumber(phone)} icon phoneNumber={phone} />}
        {webURL && <ExternalLink label={content.website} onPress={() => openOutside(webURL)} />}
        {hoursOfOperation.length > 0 && (
          <Text>
            <Text h5 styles={styles.h5Text}>
              {content.hours}
            </Text>
            {`\n${hoursOfOperation.join('\n')}`}
          </Text>
        )}
      </Stack>
      {lists.map(
        ({ entries = [], title }) =>
          entries.length > 0 && (
            <Accordion key={title} label={title} styles={styles.accordion}>
              <Text>{entries.join('\n')}</Text>
            </Accordion>
          ),
      )}
    </>
  );
}

/**
 * Closing is up to the parent, which has to set program back to undefined in onRequestClose. The
 * title and the content then vanish in the same render as visible turns false.
 */
export function OnsiteClinicsProgramDrawer({ onRequestClose, program }: OnsiteClinicsProgramDrawerProps) {
  return (
    <Drawer onRequestClose={onRequestClose} title={program?.name} visible={program !== undefined}>
      {program && <Clinic program={program} />}
    </Drawer>
  );
}

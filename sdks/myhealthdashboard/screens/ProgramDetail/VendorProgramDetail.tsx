/*
 * Lays out a vendor's program from the data it is given and loads nothing itself. useVendorLink
 * turns the program's link into a press handler, and the contacts share the Hours rows with the
 * page for other programs.
 */
import { Image, View } from 'react-native';

import { formatPhoneNumber } from '@core/format';
import { Button, PhoneLink, ScrollView, ScrollViewContentNoPadding, Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { VendorProgramDTO } from '../../services/programs/wire';
import { Hours } from './Hours';
import { useVendorLink } from './useVendorLink';

/** A program of an outside vendor, in the vendor's own words. */
export function VendorProgramDetail({ program }: { program: VendorProgramDTO }) {
  // The base path, the image's hash and its ext are joined with nothing between them, so a slash
  // or dot has to be part of the values: the hash abc and the ext .png end in abc.png.
  const { content, semImageBasePath, styles } = useMyHealthDashboardContext('vendorProgramDetail');
  // Undefined when the program has no link or one of an unknown type, and the button is then left
  // out.
  const onLinkPress = useVendorLink(program);
  // The lists may be absent, and the defaults let the code below map over them. A contact without
  // a number still shows its hours.
  const { contact = [], description, hyperlink_text: linkText, image, programDetails = [], title } = program;

  return (
    <ScrollView>
      {image && (
        <ScrollViewContentNoPadding top>
          <Image source={{ uri: `${semImageBasePath}${image.hash}${image.ext}` }} style={styles.headerImage} />
        </ScrollViewContentNoPadding>
      )}
      <Text h1 role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.section}>{description}</Text>
      {programDetails.map((section) => (
        <View key={section.title} style={styles.section}>
          <Text h4 role="heading" style={styles.sectionHeading}>
            {section.title}
          </Text>
          <Text style={styles.sectionBody}>{section.description}</Text>
        </View>
      ))}
      {contact.length > 0 && (
        <View style={styles.contactSection}>
          <Text h4 role="heading" style={styles.contactHeading}>
            {content.contact}
          </Text>
          {contact.map(({ hours_of_operation: hours = [], phone_num: phone }) => (
            <View key={phone} style={styles.contactItem}>
              {phone && <PhoneLink displayNumber={formatPhoneNumber(phone)} icon style={styles.phoneLink} />}
              <Hours hours={hours} />
            </View>
          ))}
        </View>
      )}
      {onLinkPress && (
        <View style={styles.buttonContainer}>
          <Button onPress={onLinkPress} title={linkText ?? content.open} />
        </View>
      )}
    </ScrollView>
  );
}

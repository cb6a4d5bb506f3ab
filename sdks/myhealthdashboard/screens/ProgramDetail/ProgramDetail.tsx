/*
 * Shows the page of one program, found by the id in the route. useProgramDetail supplies the data
 * and the press handlers. A vendor's program is passed on to VendorProgramDetail, and the member's
 * own programs are laid out here, with the image, texts, contacts and footnote left out where
 * their data is missing.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image, View } from 'react-native';

import { formatPhoneNumber } from '@core/format';
import { Button, List, PhoneLink, ScrollView, ScrollViewContentNoPadding, Text } from '@ui';

import type { MyHealthDashboardParamList, Screen } from '../../contract';
import { Hours } from './Hours';
import { useProgramDetail } from './useProgramDetail';
import { VendorProgramDetail } from './VendorProgramDetail';

export function ProgramDetail() {
  const { programId } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.PROGRAM_DETAIL>>().params;
  const page = useProgramDetail(programId);
  const { chatHours, content, detail, hasChat, program, styles, vendorProgram } = page;
  // Has to come before the check for a missing program, since a vendor's program is usually not
  // among the others. If an id matches both, the vendor's page wins.
  if (vendorProgram) return <VendorProgramDetail program={vendorProgram} />;
  if (!program) throw new Error('The member has no such program');
  const { description, image, links = [], longDescription, phoneInfo = [], title } = program;
  // Only the first number is shown. Without one, the whole call section goes, including the
  // program's hours.
  const phone = phoneInfo[0]?.number;

  // The long description takes precedence over the short one, and the paragraph is dropped when
  // both are missing. Headings and link texts double as React keys, so they need to differ within
  // a program. A link without a text of its own gets the general title for opening.
  return (
    <ScrollView>
      {image && (
        <ScrollViewContentNoPadding top>
          <Image source={{ uri: image }} style={styles.headerImage} />
        </ScrollViewContentNoPadding>
      )}
      <Text h1 role="heading" style={styles.title}>
        {title}
      </Text>
      {(longDescription || description) && <Text style={styles.section}>{longDescription || description}</Text>}
      {detail?.details?.map(({ bullets = [], description: text, title: heading }) => (
        <View key={heading} style={styles.section}>
          <Text h4 role="heading" style={styles.sectionHeading}>
            {heading}
          </Text>
          <Text style={styles.sectionBody}>{text}</Text>
          <View style={styles.bulletList}>
            <List>{bullets}</List>
          </View>
        </View>
      ))}
      {phone && (
        <View style={styles.contactSection}>
          <Text h4 role="heading" style={styles.sectionHeading}>
            {content.call}
          </Text>
          <PhoneLink displayNumber={formatPhoneNumber(phone)} icon />
          <Hours hours={program.hours} />
        </View>
      )}
      {hasChat && (
        <View style={styles.contactSection}>
          <Text h4 role="heading" style={styles.sectionHeading}>
            {content.chat}
          </Text>
          <Hours hours={chatHours} />
          <View style={styles.buttonContainer}>
            <Button inverted onPress={page.onChatPress} title={content.startChat} />
          </View>
        </View>
      )}
      {links.map((link) => (
        <Button key={link.text} onPress={() => page.onLinkPress(link)} title={link.text ?? content.open} />
      ))}
      {detail?.footNote && <Text style={styles.footNote}>{detail.footNote}</Text>}
    </ScrollView>
  );
}

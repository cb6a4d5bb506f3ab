/*
 * Lays out the details of the selected program: its name, the contacts of one office, descriptive
 * sections and the provider's other programs. The office chosen in the radio list sets the hook's
 * index, and the opening label and contacts above then change with it. Sections whose text is
 * empty drop out by themselves.
 */
import { View } from 'react-native';

import { InlineBoundary, Radio, ScrollView, Text } from '@ui';

import { InfoSection } from './InfoSection';
import { OfficeContacts } from './OfficeContacts';
import { OtherPrograms } from './OtherPrograms';
import { useResourceDetail } from './useResourceDetail';

export function ResourceDetail() {
  // The office is undefined when the program lists none. The label still has a value then, so the
  // conditions below test the office and not the label.
  const { content, office, officeIndex, officeOptions, onOfficeChange, openNowLabel, program, styles } =
    useResourceDetail();
  // The radio list appears from two offices on, since one leaves nothing to choose; its values are
  // positions in the program's office list. The boundary encloses just the other programs, so
  // waiting for them need not hold back the rest of the screen.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View>
        <Text h2 role="heading">
          {program.name}
        </Text>
        <Text style={styles.muted}>{program.providerName}</Text>
        {office && (
          <Text h5 style={styles.openNow}>
            {openNowLabel}
          </Text>
        )}
      </View>
      {office && <OfficeContacts office={office} openNowLabel={openNowLabel} providerName={program.providerName} />}
      <InfoSection description={program.description} label={content.about} />
      {officeOptions.length > 1 && (
        <View>
          <Text h5 role="heading">
            {content.offices}
          </Text>
          <Radio
            accessibilityLabel={content.offices}
            items={officeOptions}
            onValueChange={onOfficeChange}
            value={officeIndex}
          />
        </View>
      )}
      <InfoSection description={program.attributeTags.join(', ')} label={content.eligibility} />
      <InfoSection description={program.coverageDescription} label={content.coverage} />
      <InfoSection description={program.languages.join(', ')} label={content.languages} />
      <InlineBoundary>
        <OtherPrograms providerId={program.providerId} />
      </InlineBoundary>
    </ScrollView>
  );
}

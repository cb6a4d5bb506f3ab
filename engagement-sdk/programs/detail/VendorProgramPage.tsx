/*
 * Shows a vendor's program from what its record brings: picture, title, description, detail
 * sections, a button onward and contacts. The title is the one part drawn without a check. The
 * editors' content is needed only to decide on and carry out the button's action and to label the
 * hours.
 */
import { BodyCopy, Button, ButtonType, H3, H5 } from '@components';
import { Image, View } from 'react-native';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { ProgramsCmsContent } from '../../documents/types/programs';
import { PageTitle } from '../components/PageTitle';
import type { VendorProgram } from '../data/types';
import { VendorContacts } from './VendorContacts';

/** A program of an outside vendor, in the vendor's own words. */
export function VendorProgramPage({
  cmsContent,
  program,
}: {
  cmsContent?: ProgramsCmsContent;
  program: VendorProgram;
}) {
  // The button asks the same view model as the dashboard's drawer, so both places follow one rule
  // for whether and how a program can be continued.
  const [dashboard] = useViewModel('programsDashboard');
  const { programDetail: texts } = useContent().programs;
  const styles = useStyles().programs.programDetail;
  // The empty defaults let the lists be mapped and counted directly. The contact heading needs at
  // least one contact or an email address, so an address alone is enough to show it.
  const { contact = [], description, email, hyperlinkText, imageUrl, programDetails = [], title } = program;
  return (
    <>
      {imageUrl ? <Image aria-hidden source={{ uri: imageUrl }} style={styles.headerImage} /> : null}
      <PageTitle>{title}</PageTitle>
      {description ? <BodyCopy>{description}</BodyCopy> : null}
      {programDetails.map((section) => (
        <View key={section.title} style={styles.sectionContainer}>
          <H5>{section.title}</H5>
          <BodyCopy>{section.description}</BodyCopy>
        </View>
      ))}
      {dashboard.canContinue(program, cmsContent) ? (
        <Button
          buttonText={hyperlinkText || texts.learnMore}
          onPress={() => dashboard.onPressContinue(program, cmsContent)}
          type={ButtonType.LARGE_PRIMARY_ACTIVE}
        />
      ) : null}
      {contact.length > 0 || email ? (
        <View style={styles.sectionContainer}>
          <H3>{texts.contact}</H3>
          <VendorContacts cmsContent={cmsContent} program={program} />
        </View>
      ) : null}
    </>
  );
}

/*
 * Offers two ways to object to a provider's record: a form to report the error and a link to the
 * contact page. Only whether the form is visible is held here; the form keeps its own answers.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppUrl } from '@core/models';
import { Link, Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { ReportIncorrectDataForm } from './ReportIncorrectDataForm';

/** Where a member can say that a provider's record is wrong. */
export function ReportIncorrectData() {
  const { content, navigationHandler, styles, testId } = useProviderFinderContext('reportIncorrectData');
  // Toggles visibility and never unmounts the form. Rendering the form only while this is true
  // would lose what the member has typed each time the drawer closes.
  const [showForm, setShowForm] = useState(false);

  return (
    <View style={styles.container}>
      <Text h5 role="heading">
        {content.title}
      </Text>
      <Text bodySmall>{content.description}</Text>
      <View style={styles.linkContainer}>
        <Link
          label={content.report}
          onPress={() => setShowForm(true)}
          role="button"
          styles={styles.link}
          testID={testId`report`}
        />
        <Link
          label={content.contactUs}
          onPress={() => navigationHandler.linkTo({ action: AppUrl.CONTACT_US })}
          styles={styles.link}
          testID={testId`contactUs`}
        />
      </View>
      <ReportIncorrectDataForm onRequestClose={() => setShowForm(false)} visible={showForm} />
    </View>
  );
}

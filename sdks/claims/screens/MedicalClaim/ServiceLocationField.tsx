import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Field, InlineAlert, Link, Text, Tooltip } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { OnlineClaimsSubmissionServiceLocationDrawer } from './ServiceLocationDrawer';
import { testId } from './testId';

export function ServiceLocationField({ code, onChange }: { code: string; onChange: (code: string) => void }) {
  const { content, getIconNode, styles } = useClaimsContext('onlineClaimsSubmissionMedicalClaimInfo');
  const [isDrawerVisible, setIsDrawerVisible] = useState(false);
  const open = () => setIsDrawerVisible(true);

  function onSave(chosen: string) {
    setIsDrawerVisible(false);
    onChange(chosen);
  }

  return (
    <>
      <Field accessoryEnd={<Tooltip {...content.tooltip.serviceLocation} />} label={content.labels.serviceLocation}>
        {code ? (
          <View style={styles.row}>
            <Text style={styles.rowText} testID={testId('serviceLocationInput')}>
              {content.serviceLocationItemsList.find(({ value }) => value === code)?.label ?? code}
            </Text>
            <Link
              accessibilityLabel={content.accessibilityLabels.editServiceLocation}
              icon={getIconNode(Icon.EDIT)}
              label={content.edit}
              onPress={open}
              testID={testId('serviceLocationEdit')}
            />
          </View>
        ) : (
          <>
            <InlineAlert networkRelated={false} type="error">
              {content.validationErrors.serviceLocation}
            </InlineAlert>
            <Link label={content.selectServiceLocation} onPress={open} testID={testId('serviceLocation')} />
          </>
        )}
      </Field>
      <OnlineClaimsSubmissionServiceLocationDrawer
        code={code}
        onCancelPress={() => setIsDrawerVisible(false)}
        onSave={onSave}
        visible={isDrawerVisible}
      />
    </>
  );
}

/*
 * Connects the `typeOfTest` form field to a drawer. While the value is empty a button opens the
 * drawer; once there is one, its text and an edit link take the button's place. The drawer keeps
 * its own draft, so the form value changes only through `onSavePress`; cancelling or closing just
 * hides the drawer.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Button, Field, InlineAlert, Link, Text } from '@ui';
import { useFormField } from '@ui/form';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS } from '../../tags';
import { OptionsListWithTexInputDisplayDrawer } from './OptionsListWithTexInputDisplayDrawer';
import type { HealthScreeningControl } from './useHealthScreening';

export function TypeOfTest({ baseTestID, control }: { baseTestID: string; control: HealthScreeningControl }) {
  const { content, getIconNode, styles } = useClaimsContext('supplementalHealthScreeningBenefitForm');
  const { buttonTitle, drawer, edit, error, title } = content.typeOfTest;
  // `text` is the stored value, not what is displayed: for a listed option it is that option's
  // `value`.
  const { errorMessage, onChange, text } = useFormField({ control, name: 'typeOfTest' });
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);

  // Stores the value and then hides the drawer, which doesn't close itself on saving.
  function onSavePress(value: string) {
    onChange(value);
    setIsOpen(false);
  }

  // A listed value is shown by its label. A text of the member's own matches no option, so `??`
  // shows it as typed. The same stored value goes back in as `selectedOption`, which lets the
  // drawer reopen on the current choice.
  return (
    <>
      <Field label={title}>
        {errorMessage ? (
          <InlineAlert networkRelated={false} styles={{ container: styles.alert }} type="error">
            {errorMessage}
          </InlineAlert>
        ) : null}
        {text ? (
          <View style={styles.typeOfTest}>
            <Text style={styles.typeOfTestText}>
              {drawer.options.find(({ value }) => value === text)?.label ?? text}
            </Text>
            <Link
              icon={getIconNode(Icon.EDIT)}
              label={edit}
              onPress={open}
              role="button"
              testID={`${baseTestID}.typeOfTestEdit`}
            />
          </View>
        ) : (
          <Button
            inverted
            onPress={open}
            styles={{ container: styles.button }}
            testID={`${baseTestID}.TypeOfTestButton`}
            title={buttonTitle}
          />
        )}
      </Field>
      <OptionsListWithTexInputDisplayDrawer
        analyticTags={CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS.HEALTH_SCREENING_TYPE_OF_TEST}
        baseTestID={baseTestID}
        drawerContent={drawer}
        onRequestClose={() => setIsOpen(false)}
        onSavePress={onSavePress}
        otherOptionError={error}
        selectedOption={text}
        visible={isOpen}
      />
    </>
  );
}

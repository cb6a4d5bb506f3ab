/*
 * Lets the member tick illnesses in a drawer and lists the chosen ones beneath the field label.
 * The ticks live in the form under `criticalIllness.diseaseCategories`, and the local state only
 * tells whether the drawer is open. The form is read back to find the ticked ids, which are then
 * matched with the current content to get labels in the language now shown.
 */
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Drawer, Field, Link, Text } from '@ui';

import { useClaimsContextOnly } from '../../../ClaimsContext';
import { FormCheckBox } from '../../../components/Form/FormChoices';
import type { SectionProps } from '../claimForm';

/** The chosen illnesses, and the drawer that lists all of them by category. */
export function DiseaseCategories({ control }: SectionProps) {
  const { getIconNode, ...context } = useClaimsContextOnly();
  const content = context.content.onlineSupplementalClaim.criticalIllnessClaimForm;
  const styles = context.styles.multipleChoiceDisplayDrawer;
  // Watching makes the list and the link text follow each tick, even while the drawer is still
  // open.
  const categories = useWatch({ control, name: 'criticalIllness.diseaseCategories' });
  // Flattens the ticked diseases of all categories to their ids. With `a` ticked in one category
  // and `c` in another, this gives `['a', 'c']`, and the labels are then shown in content order.
  const chosen = categories.flatMap(({ diseases }) => diseases.filter(({ selected }) => selected).map(({ id }) => id));
  // The form holds the names in the language in which it was begun.
  const diseasesNow = content.diseaseCategories.flatMap(({ diseases }) => diseases);
  const [isOpen, setIsOpen] = useState(false);
  // Closing undoes nothing, since a tick has already gone to the form. The button and the drawer's
  // own close request therefore do the same.
  const close = () => setIsOpen(false);

  // The checkboxes are bound by position, not by id: the second disease of the first category is
  // `diseaseCategories.0.diseases.1.selected`. Categories and diseases must therefore stand in the
  // same order in the content as in the form values, in each language.
  return (
    <>
      <Field label={content.labels.diseaseCategories}>
        <View style={styles.treatmentContainer}>
          {diseasesNow
            .filter(({ id }) => chosen.includes(id))
            .map(({ id, label }) => (
              <Text key={id}>{label}</Text>
            ))}
          <Link
            icon={getIconNode(chosen.length > 0 ? Icon.EDIT : Icon.PLUS)}
            label={chosen.length > 0 ? content.editDiseases : content.chooseDiseases}
            onPress={() => setIsOpen(true)}
          />
        </View>
      </Field>
      <Drawer
        buttons={[{ onPress: close, title: content.doneText }]}
        onRequestClose={close}
        title={content.chooseDiseases}
        visible={isOpen}
      >
        {content.diseaseCategories.map(({ diseases, name }, category) => (
          <View key={name} style={styles.categoryContainer}>
            <Text h4 role="heading" style={styles.categoryTitle}>
              {name}
            </Text>
            <View>
              {diseases.map(({ id, label }, index) => (
                <FormCheckBox
                  key={id}
                  inList
                  control={control}
                  label={label}
                  name={`criticalIllness.diseaseCategories.${category}.diseases.${index}.selected`}
                />
              ))}
            </View>
          </View>
        ))}
      </Drawer>
    </>
  );
}

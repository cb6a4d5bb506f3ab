/*
 * Shows the wellness kit's inputs working on live state: one page for toggles, radios, a select
 * list and an accordion, the other for text and date fields. The components are controlled, so a
 * press calls a setter and the new value comes back through props. Several samples share one state
 * on purpose, which makes a press on one visible in the others.
 */
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionSection,
  BodyCopy,
  CheckBox,
  DateField,
  H5,
  IconNames,
  RadioButton,
  SelectList,
  type SelectListItem,
  SpecialToggle,
  TextField,
  ToggleableIcon,
} from '@components';
import { useState } from 'react';
import { View } from 'react-native';

import type { GalleryPageProps } from '../pages/types';
import { row } from './Basics';

export function Choices({ t }: GalleryPageProps) {
  // Drives the check box and both thumbs, and is also flipped by the accordion's Edit action. The
  // thumbs are opposites: while this is true, the upper one is selected and the lower one is not.
  const [isOn, setOn] = useState(true);
  // An index into the two kinds below, shared by the stacked radios, the horizontal radios and the
  // toggles. Pressing "Steps" in one set stores 1 and selects it in all three.
  const [choice, setChoice] = useState(0);
  // Starts undefined, so the select list has to decide what to show before a choice; the journeys
  // expect the first item on Android and the placeholder on iOS.
  const [item, setItem] = useState<SelectListItem>();
  const kinds = [t('Activity', 'Actividad'), t('Steps', 'Pasos')];
  // The list items number these from 1, so Running is 1, Swimming 2 and Yoga 3, and no item has
  // the value 0.
  const activities = [t('Running', 'Correr'), t('Swimming', 'Nadar'), t('Yoga', 'Yoga')];

  return (
    <View style={{ gap: 15 }}>
      <CheckBox isChecked={isOn} label={t('Remind me', 'Recuérdeme')} onPress={() => setOn(!isOn)} />
      <View>
        {kinds.map((label, index) => (
          <RadioButton key={label} label={label} onPress={() => setChoice(index)} selected={index === choice} />
        ))}
      </View>
      <View style={row}>
        {kinds.map((label, index) => (
          <RadioButton
            key={label}
            label={label}
            onPress={() => setChoice(index)}
            selected={index === choice}
            showHorizontally
          />
        ))}
      </View>
      {kinds.map((label, index) => (
        <SpecialToggle content={label} key={label} onPress={() => setChoice(index)} selected={index === choice} />
      ))}
      <View style={row}>
        <ToggleableIcon icon={IconNames.THUMB_UP} onPress={() => setOn(!isOn)} selected={isOn} />
        <ToggleableIcon icon={IconNames.THUMB_DOWN} onPress={() => setOn(!isOn)} selected={!isOn} />
        <ToggleableIcon icon={IconNames.RIBBON} isReward selected />
      </View>
      <SelectList
        fieldLabel={t('What did you do?', '¿Qué hizo?')}
        items={activities.map((label, value) => ({ label, value: value + 1 }))}
        onSelectItem={setItem}
        placeholder={t('Select', 'Seleccionar')}
        selectedItem={item}
      />
      <Accordion>
        {[t('Day 1', 'Día 1'), t('Day 2', 'Día 2')].map((day, index) => (
          <AccordionSection expanded={index === 0} key={day}>
            <AccordionHeader horizontalRule>
              <H5 accessibilityRole="text">{day}</H5>
            </AccordionHeader>
            <AccordionBody>
              <BodyCopy style={{ padding: 13 }}>{t('Oats with berries', 'Avena con frutos rojos')}</BodyCopy>
            </AccordionBody>
          </AccordionSection>
        ))}
        <AccordionSection>
          <AccordionHeader icon={t('Edit', 'Editar')} isEdit onPress={() => setOn(!isOn)}>
            <H5 accessibilityRole="text">{t('Your habits', 'Sus hábitos')}</H5>
          </AccordionHeader>
        </AccordionSection>
      </Accordion>
    </View>
  );
}

/**
 * The minutes and the date are held in state and handed back to their fields. The hours field is
 * fixed at "25" with its error switched on, so the error look is there without typing.
 */
export function Fields({ t }: GalleryPageProps) {
  const [date, setDate] = useState('');
  const [minutes, setMinutes] = useState('');
  // Names both the date field and its picker. The date journey finds the text box and the dialog
  // by this same text, so the two must stay equal.
  const title = t('Day of the activity', 'Día de la actividad');
  return (
    <View>
      <TextField
        errorLabel={t('Enter the minutes.', 'Escriba los minutos.')}
        inputType="number-pad"
        isValidationRequired
        onChangeText={setMinutes}
        placeholder="30"
        title={t('Minutes', 'Minutos')}
        value={minutes}
      />
      <TextField
        errorLabel={t('That is more than a day has.', 'Son más de los que tiene un día.')}
        title={t('Hours', 'Horas')}
        validationError
        value="25"
      />
      <DateField
        datePickerButton={t('Select date', 'Seleccionar fecha')}
        datePickerHeader={title}
        datePickerTitle={t('Within March', 'En marzo')}
        maxDate="2024-03-20"
        minDate="2024-03-05"
        onSelectDate={setDate}
        placeholder="MM/DD/YYYY"
        title={title}
        value={date}
      />
    </View>
  );
}

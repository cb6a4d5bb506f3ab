/*
 * Exercises the selection controls with live state, so that each one responds when used. Every
 * control is controlled: it receives its current value from a useState in Choices and reports
 * changes through a setter, which renders the page again. The option lists sit at module level
 * because they do not depend on the language, while the translated options are built during
 * render. One boolean, isOn, drives both the single toggle and the toggle group.
 */
import { useState } from 'react';
import { View } from 'react-native';

import {
  Field,
  HidableTextInput,
  Select,
  Selector,
  Slider,
  SpecialToggle,
  SpecialToggleGroup,
  SubsectionHeader,
  TextSelect,
  ToggleOptionGroup,
  UserToggle,
  ScrollViewContentNoPadding,
} from '@ui';

import type { GalleryPageProps } from './types';

/**
 * The index becomes the last digit of the day, giving 04/10/1988 for Maya up to 04/13/1988 for
 * Theo. An eleventh user would get the malformed 04/110/1988. The first name doubles as the user
 * id, so names must be unique.
 */
const USERS = ['Maya', 'Daniel', 'Iris', 'Theo'].map((firstName, index) => ({
  dateOfBirth: `04/1${index}/1988`,
  firstName,
  lastName: 'Okafor',
  userId: firstName,
}));
const STATES = [
  'California',
  'Colorado',
  'Georgia',
  'Indiana',
  'Nevada',
  'Ohio',
  'Texas',
  'Virginia',
  'Washington',
].map((label) => ({ label, value: label }));
/**
 * The entry for 9:30 is disabled, which puts an unavailable slot between selectable ones. The
 * initial time, 8:30, must match one of these values for a slot to start out selected.
 */
const TIMES = ['8:00', '8:30', '9:00', '9:30', '10:00', '10:30'].map((label) => ({
  disabled: label === '9:30',
  label,
  value: label,
}));

export function Choices({ t }: GalleryPageProps) {
  // Must equal the userId of an entry in USERS, and it is also passed as primaryUserId.
  const [userId, setUserId] = useState('Maya');
  // Starts undefined so that the field opens with its error message; choosing any state clears it.
  const [state, setState] = useState<string>();
  const [segment, setSegment] = useState(0);
  const [time, setTime] = useState('8:30');
  const [visit, setVisit] = useState('video');
  // Starts on a step of the slider: from the minimum of 5 in steps of 5, 10 is the second
  // position. The same number feeds the thumb label and the spoken value text.
  const [miles, setMiles] = useState(10);
  // Shared by several rows. The first group row shows isOn and the second shows its opposite, so a
  // change to either one flips both, along with the single toggle above them. The group's handler
  // ignores its arguments, and the disabled third row stays true.
  const [isOn, setOn] = useState(true);

  return (
    <>
      <ScrollViewContentNoPadding top>
        <UserToggle
          onUserChange={(user) => setUserId(user.userId)}
          primaryUserId="Maya"
          selectedUserId={userId}
          users={USERS}
        />
      </ScrollViewContentNoPadding>
      <Field
        errorMessage={state ? undefined : t('Select a state.', 'Seleccione un estado.')}
        label={t('State', 'Estado')}
      >
        <Select items={STATES} onValueChange={setState} value={state} />
      </Field>
      <Field label={t('Password', 'Contraseña')}>
        <HidableTextInput defaultValue="sample" />
      </Field>
      <Selector
        items={[t('In network', 'En la red'), t('Out of network', 'Fuera de la red')].map((label) => ({ label }))}
        onIndexChange={setSegment}
        selectedIndex={segment}
      />
      <TextSelect items={TIMES} onSelect={(item) => setTime(item.value)} selectedValue={time} />
      <View style={{ height: 20 }} />
      <SpecialToggleGroup
        items={[
          { label: t('Video visit', 'Consulta por video'), value: 'video' },
          { label: t('In person', 'En persona'), value: 'office' },
        ]}
        onValueChange={setVisit}
        value={visit}
      />
      <Slider
        accessibilityLabel={t('Distance', 'Distancia')}
        max={100}
        min={5}
        onValueChange={setMiles}
        step={5}
        thumbLabel={String(miles)}
        value={miles}
        valueText={t(`${miles} miles`, `${miles} millas`)}
      />
      <SpecialToggle label={t('Remind me', 'Recordármelo')} onPress={() => setOn(!isOn)} selected={isOn} withShadow />
      <SubsectionHeader title={t('Notifications', 'Notificaciones')} />
      <ToggleOptionGroup
        items={[
          { label: t('Claim updates', 'Novedades de reclamaciones'), value: isOn },
          { label: t('Wellness tips', 'Consejos de bienestar'), value: !isOn },
          { disabled: true, label: t('Security alerts', 'Alertas de seguridad'), value: true },
        ]}
        onValueChange={() => setOn(!isOn)}
      />
    </>
  );
}

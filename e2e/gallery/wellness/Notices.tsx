/*
 * Shows the wellness kit's messages, lists and charts on three gallery pages. The notices page
 * holds two counters, one that raises dismissed alerts again and one that counts reloads, so that
 * the effect of a press can be read on the screen. The list and chart pages are stateless and vary
 * a component by its props over the same sample data.
 */
import {
  ApiError,
  BodyCopy,
  BodyCopyWithLinks,
  BulletItem,
  Button,
  ButtonType,
  ComponentLoadingIndicator,
  FendraBarChart,
  FendraLineChart,
  FendraTooltip,
  IconNames,
  InlineAlert,
  MoveToTop,
  NavigationLink,
  PageAlert,
  ProgressBar,
  ProgressBarType,
  ShowPercentage,
} from '@components';
import { useState } from 'react';
import { View } from 'react-native';

import type { GalleryPageProps } from '../pages/types';

/**
 * Each entry is a pair, English first and Spanish second, in the order that the language picker
 * takes them. The keys join a prefix with an error code or a status, apart from the one that the
 * page names as its default.
 */
const MESSAGES = {
  errNOT_ELIGIBLE: ['This member cannot join.', 'Este miembro no puede participar.'],
  err404: ['There is no such plan.', 'No existe ese plan.'],
  uknGet: ['We could not load your plan.', 'No pudimos cargar su plan.'],
} as const;

/**
 * The three cases are a known error code, a bare status with a message, and a status with no entry
 * of its own. The first also has status 404, yet the journey expects its code's message and finds
 * the 404 text just once, so the code has to win over the status.
 */
const FAILURES = [
  { data: { errorCode: 'NOT_ELIGIBLE', serial: 'A-17' }, status: 404 },
  { status: 404 },
  { status: 500 },
];

export function Notices({ t }: GalleryPageProps) {
  // All three alerts share this id. Raising it, say from 1 to 2, is what brings the dismissed ones
  // back; the info alert cannot be dismissed at all.
  const [id, setId] = useState(1);
  const [loads, setLoads] = useState(0);
  // Given to both the alert box and the reload link inside it. A press on the link must count
  // once, not once for each: the journey expects "Loads: 1" after it.
  const reload = () => setLoads(loads + 1);
  // Turns each pair into the one text of the current language, so the error component receives a
  // flat record from key to string.
  const errorContent = Object.fromEntries(Object.entries(MESSAGES).map(([key, [en, es]]) => [key, t(en, es)]));
  const headline = t('The device was added', 'Se agregó el dispositivo');

  return (
    <View style={{ gap: 15 }}>
      {(['success', 'info', 'error'] as const).map((type) => (
        <PageAlert
          body={t('It reports from tomorrow on.', 'Enviará datos desde mañana.')}
          dismissable={type !== 'info'}
          headline={headline}
          id={id}
          key={type}
          linkIconName={IconNames.ADD_MORE}
          linkText={type === 'info' ? t('Show more', 'Mostrar más') : undefined}
          showing
          type={type}
        />
      ))}
      <Button
        buttonText={t('Raise the alerts again', 'Mostrar los avisos de nuevo')}
        onPress={() => setId(id + 1)}
        type={ButtonType.SMALL_SECONDARY_ACTIVE}
      />
      {FAILURES.map((apiErrorResponse, index) => (
        <InlineAlert key={index} onPress={reload} type="error">
          <ApiError
            apiErrorResponse={apiErrorResponse}
            defaultErrorLabel="uknGet"
            errorContent={errorContent}
            onReloadClick={reload}
            reloadButtonText={t('Reload', 'Volver a cargar')}
          />
        </InlineAlert>
      ))}
      <InlineAlert type="info">
        <BodyCopy>{`${t('Loads', 'Cargas')}: ${loads}`}</BodyCopy>
      </InlineAlert>
      <ApiError />
      <FendraTooltip
        body={t('We count both your phone and your watch.', 'Contamos su teléfono y su reloj.')}
        title={t('Your steps', 'Sus pasos')}
      />
      <ComponentLoadingIndicator isVisible loadingText={t('One moment', 'Un momento')} />
    </View>
  );
}

/**
 * The word after "tag:" in the sample sentence must match the tag of an entry in the links, here
 * "terms", in both languages. The progress bars compute their percentage from the enum member's
 * number, so a member worth 1 gives 40 + 30 = 70.
 */
export function Lists({ t }: GalleryPageProps) {
  return (
    <View style={{ gap: 10 }}>
      <NavigationLink
        description={t('A document to print', 'Un documento para imprimir')}
        iconName={IconNames.EXTERNAL_LINK}
        onPress={() => {}}
        title={t('Fall prevention', 'Prevención de caídas')}
      />
      <NavigationLink description={t('At home', 'En casa')} title={t('Medicine safety', 'Medicinas seguras')} />
      <BodyCopyWithLinks
        links={[{ tag: 'terms', text: t('terms of use', 'términos de uso') }]}
        onPressLink={() => {}}
        text={t('Please read the tag:terms before you start.', 'Lea los tag:terms antes de empezar.')}
      />
      <View>
        <BulletItem>{t('Drink water', 'Beba agua')}</BulletItem>
        <BulletItem level={1}>{t('Also at night', 'También de noche')}</BulletItem>
        <BulletItem level={2}>{t('A small glass is enough for most people', 'Un vaso pequeño basta')}</BulletItem>
      </View>
      <View style={{ backgroundColor: '#113966', gap: 15, padding: 15 }}>
        {[ShowPercentage.NONE, ShowPercentage.LEFT, ShowPercentage.RIGHT].map((showPercentage) => (
          <ProgressBar
            key={showPercentage}
            percentageComplete={40 + 30 * showPercentage}
            showPercentage={showPercentage}
            type={showPercentage === ShowPercentage.LEFT ? ProgressBarType.SMALL : ProgressBarType.LARGE}
          />
        ))}
      </View>
      <MoveToTop label={t('Move to top', 'Ir arriba')} />
    </View>
  );
}

/**
 * One value for each month, with the index as the month. July (index 6) is undefined and August
 * (index 7) is 0, so the charts meet a missing value and a real zero side by side.
 */
const STEPS = [3000, 2550, 1010, 940, 2095, 2185, undefined, 0, 535, 2200, 1100, 1234];

export function Charts({ t }: GalleryPageProps) {
  const locale = t('en-US', 'es-US');
  // Returns a formatter for the chosen length. Date months count from 0, so index 0 in the long
  // form gives "January" in English and "enero" in Spanish.
  const nameMonth = (month: 'long' | 'narrow') => (index: number) =>
    new Date(2024, index).toLocaleString(locale, { month });
  // Shared by the four charts. The first bar chart sets the maximum back to undefined after the
  // spread, so it has to manage without the 5,000 that the others receive.
  const chart = {
    accessibilityLabel: t('Steps a day', 'Pasos por día'),
    data: STEPS,
    describeX: nameMonth('long'),
    formatX: nameMonth('narrow'),
    formatY: (value: number) => value.toLocaleString(locale),
    maxValue: 5000,
  };
  return (
    <View style={{ gap: 30 }}>
      <FendraLineChart {...chart} />
      <FendraBarChart {...chart} maxValue={undefined} />
      <FendraLineChart {...chart} backgroundColor="#113966" />
      <FendraBarChart {...chart} backgroundColor="#113966" />
    </View>
  );
}

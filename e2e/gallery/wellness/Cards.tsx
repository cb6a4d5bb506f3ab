/*
 * Shows the wellness kit's cards, badges, empty states and program headers on one page, and its
 * illustration cards on another. Both pages are stateless: they pass fixed sample data and the two
 * shared pictures, and their press handlers do nothing. Several components appear twice with
 * different props, so that their variants can be compared.
 */
import {
  Badge,
  BadgeType,
  CardLargeHorizontal,
  CardSmall,
  DataBlock,
  EmptyStateBlock,
  HeroImage,
  Icon,
  IconNames,
  IllustrationCard,
  IllustrationCardType,
  ProgramHeader,
  ZeroDataBlock,
} from '@components';
import { View } from 'react-native';

import type { GalleryPageProps } from '../pages/types';
import { row } from './Basics';
import { evening, morning } from './pictures';

/**
 * Cards take this as a component and not as an element. It is defined outside the page so that its
 * identity stays the same between renders; a function created inside would make React remount the
 * icon each time.
 */
const Toothbrush = () => <Icon color="#286ce2" name={IconNames.TOOTHBRUSH} size={36} />;

/**
 * A shared handler for samples that should be given a press action without having any effect. The
 * second badge gets none, so the page covers that case too.
 */
const nothing = () => {};

export const Cards = ({ t }: GalleryPageProps) => (
  <View style={{ gap: 20 }}>
    <CardLargeHorizontal
      Icon={Toothbrush}
      body={t('It counts your steps and your sleep.', 'Cuenta sus pasos y su sueño.')}
      headline={t('Add a device', 'Agregar un dispositivo')}
    />
    <CardLargeHorizontal body={t('Eat well', 'Coma bien')} headline={t('Meals', 'Comidas')} image={morning} />
    <View style={row}>
      <CardSmall Icon={Toothbrush} text={t('Brush', 'Cepillo')} />
      <CardSmall Icon={Toothbrush} text={t('Phone and watch', 'Teléfono y reloj')} />
    </View>
    <DataBlock label={t('Steps', 'Pasos')} values={['8,412']} />
    <Badge
      description={t('For ten days of sleep', 'Por diez días de sueño')}
      icon={evening}
      onPress={nothing}
      status={t('New', 'Nueva')}
      title={t('Night owl', 'Ave nocturna')}
      type={BadgeType.BADGE_1}
    />
    <Badge
      description={t('Reward points earned', 'Puntos de recompensa ganados')}
      icon={morning}
      status={t('Today', 'Hoy')}
      title="150"
      type={BadgeType.BADGE_2}
    />
    <EmptyStateBlock
      buttonText={t('Choose a plan', 'Elegir un plan')}
      image={morning}
      onPress={nothing}
      text={t('You have no plan yet.', 'Aún no tiene un plan.')}
    />
    <ZeroDataBlock
      Icon={Toothbrush}
      bullets={t('Open the brush’s own app, then come back.', 'Abra la aplicación del cepillo y vuelva.')}
      title={t('No data yet', 'Aún no hay datos')}
    />
    <ProgramHeader backgroundImage={morning} buttonText={t('Take the first step', 'Dé el primer paso')} />
    <HeroImage
      headerText={t('Your care plan', 'Su plan de cuidados')}
      image={evening}
      styleOverrides={{ imageBackgroundImageStyle: { height: 260 } }}
    />
  </View>
);

/**
 * Each card type gets the props that matter to its sample: a second button, a completed flag, or a
 * progress value. The completed flag is mapped over true and false to show both states, and it is
 * turned into a string because a boolean is not a valid key type.
 */
export function Illustrations({ t }: GalleryPageProps) {
  // Title and content are the same for all the cards, so what differs between them comes from the
  // type and the other props. The 40 percent given further down is a fixed sample, not worked out
  // from "Step 3 of 7".
  const title = t('Sleep a little longer', 'Duerma un poco más');
  const content = t('Seven nights, one small change each.', 'Siete noches, un pequeño cambio cada una.');
  const start = t('Start', 'Empezar');
  return (
    <View style={{ gap: 20 }}>
      <IllustrationCard
        backgroundImage={evening}
        buttonText={start}
        content={content}
        secondaryButton={{ text: t('Not now', 'Ahora no') }}
        title={title}
        type={IllustrationCardType.LARGE_HORIZONTAL}
      />
      {[true, false].map((completed) => (
        <IllustrationCard
          backgroundImage={evening}
          completed={completed}
          content={content}
          key={String(completed)}
          onPressButton={nothing}
          title={title}
          topText={t('Action plan', 'Plan de acción')}
          type={IllustrationCardType.LARGE_HORIZONTAL2}
        />
      ))}
      <IllustrationCard
        backgroundImage={evening}
        buttonText={t('Go on', 'Seguir')}
        content={content}
        percentComplete={40}
        title={title}
        topText={t('Step 3 of 7', 'Paso 3 de 7')}
        type={IllustrationCardType.LARGE_HORIZONTAL_CENTER}
      />
      <IllustrationCard
        backgroundImage={evening}
        content={content}
        title={title}
        type={IllustrationCardType.SMALL_VERTICAL}
      />
    </View>
  );
}

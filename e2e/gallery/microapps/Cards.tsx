/*
 * Renders the gallery page for the kit's cards: horizontal, stacked and plain ones, and a carousel
 * of cards. The content is fixed and comes in two languages through t. One button does real work:
 * it calls the function from useSnackbar to show a message with a retry action.
 */
import { Button, CardComponent, Carousel, HorizontalCard, StackedCard, Text, useSnackbar } from '@microapps/ui';

import type { GalleryPageProps } from '../pages/types';

/**
 * The first HorizontalCard can be pressed as a whole and also holds two buttons, while the second
 * has no press handler of its own. The StackedCard is put together from its Header, Divider,
 * Content and Actions parts in the order in which they are written here.
 */
export const Cards = ({ t }: GalleryPageProps) => {
  // The hook has to run while the page renders, inside whatever provides the snackbar; the
  // function it returns is kept for the later press.
  const showSnackbar = useSnackbar();
  // Each name is the carousel's data, its key and its visible title at once, so the names must
  // stay distinct.
  const members = ['Maria Alvarez', 'Leo Alvarez', 'Ana Alvarez'];
  // The carousel's label callback builds both languages before t picks one: called with 2 and 3 it
  // offers 'Card 2 of 3' and 'Tarjeta 2 de 3'.
  return (
    <>
      <HorizontalCard onPress={() => {}} variant="outlined">
        <HorizontalCard.Content
          buttons={[
            { icon: 'arrow-right', iconRight: true, label: t('See details', 'Ver detalles'), variant: 'text' },
            { label: t('Pay', 'Pagar'), variant: 'text' },
          ]}
          icon="medical"
          subtitle={t('Visit on March 4', 'Consulta del 4 de marzo')}
          tags={[t('Approved', 'Aprobado'), t('In network', 'Dentro de la red')]}
          title="Dr. Imani Reyes"
          titleHeading={3}
        />
      </HorizontalCard>
      <HorizontalCard variant="filled">
        <HorizontalCard.Content
          avatarLabel="MA"
          buttons={[{ label: t('Choose', 'Elegir') }]}
          subtitle={t('Subscriber', 'Titular')}
          title="Maria Alvarez"
        />
      </HorizontalCard>
      <StackedCard variant="elevated">
        <StackedCard.Header
          icon="manage-spending-account"
          right={<Text variant="titleMedium">$420.00</Text>}
          subtitle="2026"
          title={t('Health savings account', 'Cuenta de ahorros para la salud')}
        />
        <StackedCard.Divider />
        <StackedCard.Content
          subtitle={t('Since January', 'Desde enero')}
          supportingText={t('You can spend this on care.', 'Puede gastarlo en atención médica.')}
          title={t('Available balance', 'Saldo disponible')}
        />
        <StackedCard.Actions>
          <Button label={t('Not now', 'Ahora no')} variant="text" />
          <Button
            label={t('Show a message', 'Mostrar un mensaje')}
            onPress={() =>
              showSnackbar({
                actions: [{ label: t('Retry', 'Reintentar'), onPress: () => {} }],
                message: t('The download failed.', 'La descarga falló.'),
              })
            }
          />
        </StackedCard.Actions>
      </StackedCard>
      <CardComponent backgroundColor="Schemes/Secondary Container" padding="Paddings/Paddings/Cards/16">
        <Text>{t('Text on a dark card', 'Texto sobre una tarjeta oscura')}</Text>
      </CardComponent>
      <Carousel
        data={members}
        keyExtractor={(name) => name}
        paginationAccessibilityLabel={(current, total) =>
          t(`Card ${current} of ${total}`, `Tarjeta ${current} de ${total}`)
        }
        renderItem={(name) => (
          <CardComponent padding="Paddings/Paddings/Cards/24" style={{ flex: 1, margin: 4 }}>
            <Text variant="titleLarge">{name}</Text>
          </CardComponent>
        )}
        viewportHeightRatio={0.15}
      />
    </>
  );
};

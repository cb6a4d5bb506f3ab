/*
 * Lays out the card family with fixed sample content, from the plain container with a header
 * section to cards that hold a footer, a list of links or a list of tasks. Every handler passed is
 * the same no-op, so pressing or dismissing something never changes what this page passes down,
 * and the layout stays the same between renders.
 */
import { ActionItemsCard, Card, CardContent, colors, CTACard, CTACardList, FeatureLink, Text } from '@ui';

import { ChevronIcon, DocumentIcon, HeartIcon, PhoneIcon } from './samples';
import type { GalleryPageProps } from './types';

/**
 * Stands in for both press and dismiss callbacks. Because it does nothing, a dismissed item stays
 * in the props and comes back on the next render unless the card itself remembers the dismissal.
 */
const ignore = () => {};

export function Cards({ t }: GalleryPageProps) {
  const deductible = t('Deductible', 'Deducible');

  // The two action items differ on purpose in shape: the first passes onDismiss and the second
  // omits it, so both forms of the item are covered.
  return (
    <>
      <Card>
        <CardContent position="header" style={{ backgroundColor: colors.BLUE_E6EFFF, padding: 16 }}>
          <Text h3>{deductible}</Text>
        </CardContent>
        <Text dataNormal>$420 / $1,500</Text>
      </Card>
      <Card inverted>
        <Text h4>{deductible}</Text>
      </Card>
      <Card flat>
        <FeatureLink
          description={t(
            'See a doctor from home, day or night.',
            'Consulte a un médico desde casa, de día o de noche.',
          )}
          icon={HeartIcon}
          linkIcon={ChevronIcon}
          linkText={t('Start a visit', 'Iniciar una consulta')}
          title={t('Virtual care', 'Atención virtual')}
        />
      </Card>
      <CTACard
        footer={{ onDismiss: ignore, text: t('Open until 8 p.m.', 'Abierto hasta las 8 p. m.') }}
        icon={PhoneIcon}
        subtitle={t('We answer questions about your plan', 'Respondemos preguntas sobre su plan')}
        title={t('Member services', 'Servicios para miembros')}
      />
      <CTACardList
        icon={DocumentIcon}
        items={[
          { title: t('Plan documents', 'Documentos del plan') },
          { external: true, title: t('Forms', 'Formularios') },
        ]}
        title={t('Documents', 'Documentos')}
      />
      <ActionItemsCard
        actionItems={[
          { onDismiss: ignore, onPress: ignore, text: t('Book a checkup', 'Programe un chequeo') },
          { onPress: ignore, text: t('Go paperless', 'Elija documentos digitales') },
        ]}
        onViewAllPress={ignore}
        title={t('To do', 'Pendientes')}
      />
    </>
  );
}

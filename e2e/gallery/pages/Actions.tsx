/*
 * Draws one static page of press controls: buttons, links, chips, navigation rows and circles,
 * each in several visual variants. No control here is given a press handler and the page holds no
 * state, so what is drawn depends only on the props written below and on the strings that t
 * returns. The single input, t, is called with an English and a Spanish wording for each
 * translated label.
 */
import { View } from 'react-native';

import { Button, Card, Chip, ChipButton, Circle, FloatingActionButton, Link, NavigationLink, Text, Row } from '@ui';

import { ChevronIcon, DocumentIcon, HeartIcon, PhoneIcon } from './samples';
import type { GalleryPageProps } from './types';

export function Actions({ t }: GalleryPageProps) {
  // One label shared by five buttons, so the plain, disabled, loading, inverted loading and
  // transparent variants differ in style alone and not in text length.
  const next = t('Continue', 'Continuar');

  // Icons travel in two forms. Buttons and links take the component itself, as in
  // icon={PhoneIcon}, and leave the rendering to the control, while Circle and
  // FloatingActionButton take a rendered child, so the white fill has to be set here.
  return (
    <View style={{ gap: 8 }}>
      <Button title={next} />
      <Button inverted external title={t('Visit the pharmacy site', 'Visitar el sitio de la farmacia')} />
      <Row wrap>
        <Button small icon={PhoneIcon} title={t('Call', 'Llamar')} />
        <Button small disabled title={next} />
        <Button small loading title={next} />
        <Button small inverted loading title={next} />
      </Row>
      <Card inverted>
        <Button transparent title={next} />
        <Link inverted iconEnd icon={ChevronIcon} label={t('Learn more', 'Más información')} />
      </Card>
      <Row wrap>
        <Link iconEnd icon={ChevronIcon} label={t('View all', 'Ver todo')} />
        <Link small icon={PhoneIcon} label="800-555-0142" />
        <Link disabled label={t('Remove', 'Quitar')} />
        <Link large icon={DocumentIcon} label={t('Plan documents', 'Documentos del plan')} />
      </Row>
      <Row wrap>
        <Chip label="Dental" />
        <Chip label={t('In network', 'Dentro de la red')} />
        <ChipButton label={t('Clear all', 'Borrar todo')} />
      </Row>
      <View>
        <NavigationLink label={t('Benefits', 'Beneficios')} />
        <NavigationLink
          icon={DocumentIcon}
          label={t('Tax forms', 'Formularios de impuestos')}
          subtitle={t('Proof of cover for your return', 'Comprobante de cobertura para su declaración')}
        />
        <NavigationLink
          external
          icon={HeartIcon}
          label={t('Wellness', 'Bienestar')}
          linkText={t('Get started', 'Comenzar')}
        />
      </View>
      <Row wrap>
        <Circle inverted>
          <Text h5>AR</Text>
        </Circle>
        <Circle dark>
          <HeartIcon fill="white" />
        </Circle>
        <FloatingActionButton accessibilityLabel={t('Call', 'Llamar')}>
          <PhoneIcon fill="white" />
        </FloatingActionButton>
      </Row>
    </View>
  );
}

/*
 * Renders two gallery pages of the UI kit's basic parts: one for text styles and icons, one for
 * buttons, links, chips, avatars and surfaces. Both pages are stateless and take their wording
 * from the t function in their props, which gets the English and the Spanish text side by side.
 * Most of the samples come from mapping over a list of variants, sizes or names, so adding an
 * entry to a list adds a sample. The handlers that are passed do nothing, because the pages exist
 * to be looked at and checked.
 */
import {
  Avatar,
  Button,
  Chip,
  Divider,
  formatLabelJsx,
  Icon,
  IconButton,
  IllustratedIcon,
  Surface,
  Text,
  TextLink,
} from '@microapps/ui';
import { typographyKeys } from '@models/lib/common/theme';
import { View } from 'react-native';

import type { GalleryPageProps } from '../pages/types';
import { Row } from './MicroappKit';

/**
 * The names are split at single spaces, so a doubled or trailing space would add an empty name and
 * with it an Icon that has no valid name. Each name also serves as the React key in Type, so none
 * may occur twice.
 */
const iconNames =
  'add-moderator-outlined arrow-drop-down arrow-drop-up camera-2 care-team check-lumeno chiropractic corona customize dental drive-folder-upload emergency-care eye-outline-2 file-copy-off file-upload-outline-2 go-digital hand-heart-care-outlined health-and-safety info-message local-post-office manage-spending-account medical member-id-card mental-health no-accounts office paid pending person-shield pharmacy prescriptions preventive-care priority-high reimbursement resources search therapy urgent-care urgent-message verify-method vision'.split(
    ' ',
  );

/**
 * Keys that end in 'Emphasis' are left out of the list, and one Text with the emphasis prop stands
 * in for them. In the sentence with links, the ${terms} and ${contact} marks sit in ordinary
 * quotes, so they reach formatLabelJsx as plain text; in backticks JavaScript would try to fill
 * them in at once. Both languages have to keep the same two mark names, since these are the keys
 * of the object with the links.
 */
export const Type = ({ t }: GalleryPageProps) => (
  <>
    {typographyKeys
      .filter((key) => !key.endsWith('Emphasis'))
      .map((variant) => (
        <Text key={variant} variant={variant}>
          {t('Your health plan', 'Su plan de salud')}
        </Text>
      ))}
    <Text emphasis>{t('This part matters.', 'Esta parte importa.')}</Text>
    <Text>
      {formatLabelJsx(
        t(
          'Read the ${terms}, or ${contact} if anything is unclear to you.',
          'Lea los ${terms}, o ${contact} si algo no le queda claro.',
        ),
        {
          terms: <TextLink href="https://example.com/terms" label={t('terms of use', 'términos de uso')} />,
          contact: <TextLink label={t('write to us', 'escríbanos')} />,
        },
      )}
    </Text>
    <Row>
      {iconNames.map((name) => (
        <Icon key={name} name={name} size={28} />
      ))}
    </Row>
    <Row>
      <IllustratedIcon iconName="cloud-alert-outline" shapeColor="Schemes/Primary Container" />
      <IllustratedIcon iconName="priority-high" shape="triangle" shapeColor="Extended Colors/Alert/Orange Container" />
    </Row>
  </>
);

/**
 * Crosses five variants with four states (plain, trailing icon, disabled, loading), which gives 20
 * buttons before the sizes start. The as const on the lists keeps the literal types that the
 * variant, size, status and colour props expect; without it the entries would widen to string. On
 * the three surfaces at the end, neither the Icon nor the Text is given a colour, so the page
 * shows what the kit picks for each background.
 */
export const Buttons = ({ t }: GalleryPageProps) => {
  // Translated once and shared by the 20 variant samples, so they differ in look and state but not
  // in wording.
  const label = t('Continue', 'Continuar');
  return (
    <>
      {(['filled', 'tonal', 'elevated', 'outlined', 'text'] as const).map((variant) => (
        <Row key={variant}>
          <Button label={label} variant={variant} />
          <Button icon="arrow-right" iconRight label={label} variant={variant} />
          <Button disabled label={label} variant={variant} />
          <Button label={label} loading variant={variant} />
        </Row>
      ))}
      <Button
        expand
        href="https://example.com"
        label={t('Visit the pharmacy site', 'Visitar el sitio de la farmacia')}
      />
      <Row>
        {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map((size) => (
          <Button key={size} label={t('Save', 'Guardar')} size={size} />
        ))}
      </Row>
      <Row>
        {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map((size) => (
          <IconButton accessibilityLabel={t('Search', 'Buscar')} icon="search" key={size} size={size} />
        ))}
        <IconButton accessibilityLabel={t('Favorite', 'Favorito')} icon="heart" selected={false} />
        <IconButton accessibilityLabel={t('Filter', 'Filtrar')} icon="filter-variant" variant="outlined" />
      </Row>
      <Row>
        <TextLink label={t('View all claims', 'Ver todos los reclamos')} />
        <TextLink disabled label={t('Remove', 'Quitar')} />
        <TextLink href="https://example.com" label={t('Read more', 'Leer más')} variant="bodyLarge" />
      </Row>
      <Divider inset="middle" />
      <Row>
        <Chip label={t('In network', 'Dentro de la red')} />
        {(['info', 'success', 'warning', 'error'] as const).map((status) => (
          <Chip key={status} label={t('Status', 'Estado')} status={status} />
        ))}
        <Chip
          closeAccessibilityLabel={t('Remove the filter Dental', 'Quitar el filtro Dental')}
          closeIcon="close"
          label="Dental"
          mode="outlined"
          onClose={() => {}}
        />
      </Row>
      <Row>
        <Chip icon="menu-up" label={t('Newest', 'Más recientes')} mode="outlined" onPress={() => {}} selected />
        <Chip label={t('Amount', 'Importe')} mode="outlined" onPress={() => {}} />
        <Chip disabled label={t('Patient', 'Paciente')} mode="outlined" onPress={() => {}} />
      </Row>
      <Row>
        <Avatar icon="dental" size="lg" />
        <Avatar icon="vision" size="md" />
        <Avatar label="MA" size="md" />
        <Avatar label="MA" />
      </Row>
      {(['Schemes/Primary', 'Schemes/Surface Container', 'Schemes/Inverse Surface'] as const).map((background) => (
        <Surface
          backgroundColor={background}
          key={background}
          mode="elevated"
          style={{ borderRadius: 12, padding: 16 }}
        >
          <View style={{ flexDirection: 'row', gap: 8 }}>
            <Icon name="info-message" />
            <Text>{t('This text reads on any surface.', 'Este texto se lee en cualquier superficie.')}</Text>
          </View>
        </Surface>
      ))}
    </>
  );
};

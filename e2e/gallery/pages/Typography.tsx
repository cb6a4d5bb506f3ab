/*
 * Renders the kit's text styles on one page, followed by the small elements that sit beside text:
 * tags, badges, spinners and a star rating. The wording passes through the language picker, while
 * figures and the "PPO" tag stay the same in both languages. The page keeps no state, so what it
 * shows depends on the language and the current styles alone.
 */
import { View } from 'react-native';

import {
  BorderGradient,
  EmbeddedLinkTextWrapper,
  List,
  LoadingIndicator,
  NotificationBadge,
  StarRating,
  Tag,
  Text,
  TextGradient,
  useStyles,
  Row,
} from '@ui';

import type { GalleryPageProps } from './types';

/**
 * The constant assertion keeps each entry a literal type instead of a plain string. Each name also
 * serves as the React key, so an entry must not appear twice.
 */
const PRESETS = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'body', 'bodySmall', 'caption', 'caption2', 'navigation'] as const;

export function Typography({ t }: GalleryPageProps) {
  // The inline link below is an ordinary bold text with a press handler, so it borrows the link
  // style's label color here to look like one.
  const { color } = useStyles('link').label;

  return (
    <View style={{ gap: 12 }}>
      {PRESETS.map((preset) => (
        <Text key={preset} preset={preset}>
          {t('Your plan at a glance', 'Su plan de un vistazo')}
        </Text>
      ))}
      <Row wrap>
        <Text dataHuge>72</Text>
        <Text dataLarge>$1,250</Text>
        <Text dataNormal>38%</Text>
      </Row>
      <EmbeddedLinkTextWrapper caption>
        {t('By going on you accept the ', 'Al continuar, acepta los ')}
        <Text bold onPress={() => {}} style={{ color }}>
          {t('terms of use', 'términos de uso')}
        </Text>
      </EmbeddedLinkTextWrapper>
      <BorderGradient blur borderRadius={20} borderWidth={3} styles={{ container: { padding: 20 } }}>
        <TextGradient h4>{t('Hello, how can I help today?', 'Hola, ¿en qué le puedo ayudar hoy?')}</TextGradient>
      </BorderGradient>
      <View>
        <List bodySmall styleType="decimal">
          {t('Find a doctor in your network', 'Busque un médico de su red')}
          <List bodySmall>{[t('By name', 'Por nombre'), t('By specialty', 'Por especialidad')]}</List>
          {t('Show your ID card', 'Muestre su tarjeta de identificación')}
        </List>
      </View>
      <Row wrap>
        <Tag color="success" label={t('Paid', 'Pagada')} />
        <Tag color="pending" label={t('Pending', 'Pendiente')} />
        <Tag color="error" label={t('Denied', 'Denegada')} />
        <Tag color="lightGray" label="PPO" />
      </Row>
      <Row wrap>
        <NotificationBadge small label={3} />
        <NotificationBadge medium label={8} />
        <NotificationBadge large label={12} />
        <NotificationBadge xlarge label="99+" />
        <LoadingIndicator size="small" />
        <LoadingIndicator />
        <LoadingIndicator size="large" />
        <StarRating rating={3.5} />
      </Row>
    </View>
  );
}

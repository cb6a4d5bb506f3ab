/*
 * Feeds the two content renderers with one sample of many kinds of block. Content builds an array
 * of ContentBlock objects, using body for text blocks and spreading phone into the places that
 * need a number, and hands it to ContentRenderer. MarkdownRenderer is then shown twice, once with
 * Markdown source and once with ready HTML, and a standalone PhoneLink closes the page.
 */
import { ContentImageType, ContentType, type ContentBlock } from '@core/models';
import { ContentRenderer, PhoneLink } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import type { GalleryPageProps } from './types';

export function Content({ t }: GalleryPageProps) {
  // Wraps a plain string as a body block; the result can be spread and extended, as the privacy
  // question does to add dynamicText.
  const body = (content: string): ContentBlock => ({ content, type: ContentType.BODY });
  // Used in three ways: as a block by itself, as the replacement inside a sentence, and as the
  // base of the call button. The action holds bare digits, while content holds the number as
  // displayed.
  const phone = { action: '8005550142', content: '800-555-0142', type: ContentType.PHONE_NUMBER };
  // The ${phone} in the sentence sits in single quotes, so JavaScript leaves it as literal text,
  // and its name has to match placeholderToReplace. In the call button, content and type come
  // after the spread of phone; placed before it, they would be overwritten by the phone values.
  const blocks: ContentBlock[] = [
    { content: t('Your privacy', 'Su privacidad'), type: ContentType.H1 },
    {
      ...body(
        t(
          'Questions about your data? Call ${phone} at any time.',
          '¿Tiene preguntas sobre sus datos? Llame al ${phone} a cualquier hora.',
        ),
      ),
      dynamicText: [{ ...phone, placeholderToReplace: 'phone' }],
    },
    {
      content: [
        body(t('See what we hold', 'Vea qué datos tenemos')),
        body(t('Ask us to correct it', 'Pídanos que los corrijamos')),
      ],
      listType: 'decimal',
      type: ContentType.BULLET_GROUP,
    },
    {
      content: [
        body(t('Member services', 'Servicios para miembros')),
        { ...phone, content: t('Call', 'Llamar'), type: ContentType.BUTTON_PHONE_NUMBER },
      ],
      type: ContentType.ACTION_GROUP,
    },
    {
      action: 'https://example.com',
      content: t('Full notice', 'Aviso completo'),
      type: ContentType.LINK_EXTERNAL_BROWSER,
    },
    phone,
    { action: ContentImageType.ID_CARD, type: ContentType.IMAGE },
    {
      action: 'CONTACT',
      content: t('How we contact you', 'Cómo nos comunicamos con usted'),
      type: ContentType.LINK_IN_APP_CONTENT,
    },
    { action: '20', type: ContentType.SPACING },
  ];

  return (
    <>
      <ContentRenderer content={blocks} noScrollView />
      <MarkdownRenderer
        content={t(
          '# Sleep well\nKeep a **regular** bedtime, and *avoid* [screens](https://example.com).\n\n- Dim the lights\n- Keep the room cool',
          '# Duerma bien\nMantenga un horario **regular** y *evite* las [pantallas](https://example.com).\n\n- Atenúe las luces\n- Mantenga fresca la habitación',
        )}
        renderOptions={{ headerScope: 3 }}
      />
      <MarkdownRenderer
        html={t(
          '<hr><blockquote>Rest is <b>part</b> of care.</blockquote><hr>',
          '<hr><blockquote>Descansar es <b>parte</b> del cuidado.</blockquote><hr>',
        )}
      />
      <PhoneLink displayNumber="800-555-0142" icon />
    </>
  );
}

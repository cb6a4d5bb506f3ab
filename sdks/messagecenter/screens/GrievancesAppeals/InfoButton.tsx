/*
 * Pairs an icon button with the drawer it opens, and keeps the open state to itself, so several
 * can stand on one form independently. As the icon has no text, linkLabel is what a screen reader
 * announces, while title and body appear in the drawer.
 */
import { useState } from 'react';

import { Icon } from '@core/models';
import { Drawer, Text, Touchable } from '@ui';

import { useMessageCenterContextOnly } from '../../MessageCenterContext';

/** Opens a drawer that says where to find what a field asks for. */
export function InfoButton({ body, linkLabel, title }: Record<'body' | 'linkLabel' | 'title', string>) {
  const { getIcon, styles } = useMessageCenterContextOnly();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable aria-label={linkLabel} onPress={() => setIsOpen(true)} style={styles.grievancesAppeals.infoButton}>
        {getIcon(Icon.INFO, { style: styles.grievancesAppeals.infoIcon })}
      </Touchable>
      <Drawer onRequestClose={() => setIsOpen(false)} title={title} visible={isOpen}>
        <Text style={styles.page.section}>{body}</Text>
      </Drawer>
    </>
  );
}

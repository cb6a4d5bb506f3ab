/*
 * Lets the member choose one or more items from a list, with an optional search, a submit button
 * and a link for giving no answer. usePanelSelect holds the choices and the search text and
 * decides what is offered: a handler or search it leaves undefined removes that control from the
 * screen. PanelSelect draws the items in `shown`, and each press goes back to the hook, which may
 * answer at once or only change the choice. Closing through the header reports a dismissal and
 * sends nothing.
 */
import { View } from 'react-native';

import {
  Button,
  CheckMark,
  Dot,
  DrawerHeader,
  InputScroll,
  Link,
  SearchInput,
  Text,
  Touchable,
  useHasLargeText,
} from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { PanelSelectItem, PanelSelectModal } from '../../services/types';
import { PanelCategories } from './PanelCategories';
import type { ModalProps } from './types';
import { usePanelSelect } from './usePanelSelect';

interface ChoiceProps {
  isChosen: boolean;
  isFirst: boolean;
  isLast: boolean;
  item: PanelSelectItem;
  /**
   * Picks the mark beside the text: a check mark where several items can be chosen, a dot where
   * one can.
   */
  multi?: boolean;
  onPress: () => void;
  /**
   * Place in the modal's full list, not among the search results, so that the testID of an item
   * stays the same while the member types.
   */
  position: number;
}

/**
 * Text and subtext are joined into one label, so that a screen reader announces the row as a
 * whole: 'Dental' with the subtext 'Adults only' becomes 'Dental Adults only'.
 */
function Choice({ isChosen, isFirst, isLast, item: { subtext, text }, multi, onPress, position }: ChoiceProps) {
  const { panelSelect: styles } = useChatbotContextOnly().styles.modals;
  return (
    <Touchable
      aria-checked={isChosen}
      aria-label={subtext ? `${text} ${subtext}` : text}
      onPress={onPress}
      role="checkbox"
      style={[styles.itemWrapper, isFirst && styles.topItemAdditions, isLast && styles.bottomItemAdditions]}
      testID={`chatbot.modal.panelSelect.${position}.${text}`}
    >
      <View style={styles.itemTextWrapper}>
        <Text style={styles.itemText}>{text}</Text>
        {subtext ? <Text style={styles.itemSubtext}>{subtext}</Text> : null}
      </View>
      {multi ? <CheckMark checked={isChosen} /> : <Dot selected={isChosen} />}
    </Touchable>
  );
}

export function PanelSelect({ closeModal, modal }: ModalProps & { modal: PanelSelectModal }) {
  const { content, styles: allStyles } = useChatbotContextOnly();
  const { panelSelect: styles } = allStyles.modals;
  const { panelSelect: texts } = content.modal;
  const panel = usePanelSelect({ closeModal, modal });
  const { infoSubsection, items = [], noResponse, submitButtonText, subtitle, title } = modal;

  // At large text the buttons and the keyboard would leave the search no room.
  const hasLargeText = useHasLargeText();
  // Built once and placed in one of two spots: inside the scroll area at large text, where the
  // buttons scroll away with the list, and otherwise below it, where they stay in view.
  const buttons = (
    <>
      {panel.onSubmitPress && (
        <Button disabled={!panel.canSubmit} onPress={panel.onSubmitPress} title={submitButtonText ?? texts.submit} />
      )}
      {panel.onNoResponsePress && (
        <View style={styles.noResponse}>
          <Link role="button" label={noResponse} onPress={panel.onNoResponsePress} />
        </View>
      )}
    </>
  );

  // The line about no results needs a list that has items, because a modal that comes without any
  // is not a failed search. The information section below it is not touched by the search.
  return (
    <>
      <DrawerHeader onRequestClose={() => closeModal(true)} title={title ?? texts.title} />
      <InputScroll styles={{ contentContainer: { paddingHorizontal: 0 } }} testID="chatbot.modal.panelSelect">
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
        {panel.search && <SearchInput {...panel.search} accessibilityLabel={texts.search} placeholder={texts.search} />}
        {panel.shown.map((item, index) => {
          // With items A, B and C and a search that leaves only C, index is 0 but position is 2.
          // The index sets the rounding styles and separators of what is visible, and the position
          // keeps the key steady, so React reuses the row as the results change.
          const position = items.indexOf(item);
          return (
            <View key={`chatbot.modal.panelSelect.listItem_${position}_${item.text}`}>
              {index > 0 && <View style={styles.separator} />}
              <Choice
                isChosen={panel.isChosen(item)}
                isFirst={index === 0}
                isLast={index === panel.shown.length - 1}
                item={item}
                multi={modal.multi}
                onPress={() => panel.onCheckboxPress(item)}
                position={position}
              />
            </View>
          );
        })}
        {items.length > 0 && panel.shown.length === 0 && (
          <Text aria-live="polite" role="status" style={styles.subtitle}>
            {texts.noResults}
          </Text>
        )}
        {infoSubsection && (
          <>
            <Text role="heading" style={styles.infoTitle}>
              {infoSubsection.title}
            </Text>
            <PanelCategories categories={infoSubsection.items} />
          </>
        )}
        {hasLargeText && buttons}
      </InputScroll>
      {!hasLargeText && buttons}
    </>
  );
}

/*
 * Holds the search field and the rules for when typing begins and ends. Focus or a change of the
 * text sets the focus flag in the search object; a submitted keyword or "Cancel" clears it and
 * dismisses the keyboard. Other components go by that flag, not by the native focus of the field.
 */
import { Keyboard, View } from 'react-native';

import { Icon } from '@core/models';
import { SearchInput, useHasLargeText } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { useBenefitsSearch } from '../../hooks/useBenefitsSearch';

export type BenefitsSearch = ReturnType<typeof useBenefitsSearch>;

export const MIN_KEYWORD_LENGTH = 3;

function stopTyping(search: BenefitsSearch) {
  Keyboard.dismiss();
  search.onSearchFocusChange(false);
}

/**
 * Return key and pressed suggestions both come through here. An empty keyword is ignored and
 * typing goes on. The keyword is also written to the field, as a suggestion may differ from what
 * was typed: after 'the', a press on 'Therapy' passes on 'Therapy'.
 */
export function submitKeyword(search: BenefitsSearch, keyword: string) {
  if (!keyword) return;
  stopTyping(search);
  search.onSearchChange(keyword);
  search.onSearchEnterPress(keyword);
}

/** The keyword to suggest for, while the member types one that is long enough. */
export function getTypedKeyword({ keywordSearch = '', keywordSearchHasFocus }: BenefitsSearch): string | undefined {
  // Spaces at the ends do not count: ' abc ' gives 'abc', while 'ab ' gives undefined.
  const keyword = keywordSearch.trim();
  return keywordSearchHasFocus && keyword.length >= MIN_KEYWORD_LENGTH ? keyword : undefined;
}

// Typing ends with a search or with "Cancel", not with a blur, which would take a suggestion away under the finger.
export function BenefitsNlpSearchBox({ search }: { search: BenefitsSearch }) {
  const { content, getIconNode, styles } = useBenefitsContextOnly();
  const hasLargeText = useHasLargeText();
  const { keywordSearch = '' } = search;

  // The flag is set at each change too, so clearing the field with its end icon counts as typing
  // even when a search had ended it.
  function onChangeText(text: string) {
    search.onSearchFocusChange(true);
    search.onSearchChange(text);
  }

  function onCancelPress() {
    stopTyping(search);
    search.onBackButtonPress();
  }

  return (
    <View style={styles.benefitsNlpSearchBox.searchContainer}>
      <SearchInput
        accessoryEnd={keywordSearch ? getIconNode(Icon.CANCEL) : null}
        endLinkProps={
          search.showBenefitsDefaultContent
            ? undefined
            : { label: content.benefitNlpSearch.cancel, onPress: onCancelPress }
        }
        onAccessoryEndPress={() => onChangeText('')}
        onChangeText={onChangeText}
        onFocus={() => onChangeText(keywordSearch)}
        onSubmitEditing={() => submitKeyword(search, keywordSearch.trim())}
        placeholder={content.benefitNlpSearch.searchPlaceholder}
        styles={hasLargeText ? styles.benefitsNlpSearchBox.stackedInput : undefined}
        testID="benefits.search.input"
        value={keywordSearch}
      />
    </View>
  );
}

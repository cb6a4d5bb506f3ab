/*
 * Draws any textual block, filling its placeholders with plain, bold or pressable pieces. The look
 * selects both the preset and the style part. When a caller limits the lines and wants to know
 * whether text was cut, the same text is drawn a second time, unseen, and the two heights are
 * compared.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { ContentType } from '@core/models';

import { Text, type TextProps } from '../Text/Text';
import { blockText, type BlockProps } from './blockProps';
import type { TextKey } from './contentRendererStyles';

/** The block's text with its placeholders filled. One that no item fills is left as written. */
function fillPlaceholders({ contentBlock, onInlinePress, styles }: BlockProps) {
  if (!contentBlock.dynamicText) return blockText(contentBlock);
  // The capturing group makes split keep the placeholders: 'Call ${phone} now' becomes 'Call ',
  // '${phone}' and ' now'. Each piece is then matched against the items as a whole.
  return blockText(contentBlock)
    .split(/(\$\{\w+\})/)
    .map((piece, index) => {
      const item = contentBlock.dynamicText?.find(
        ({ placeholderToReplace }) => piece === `\${${placeholderToReplace}}`,
      );
      if (!item) return piece;
      if (item.type === ContentType.BODY) return blockText(item);
      if (item.type === ContentType.H5) {
        return (
          <Text bold key={index}>
            {blockText(item)}
          </Text>
        );
      }
      // Items of other types become links, and the press passes the item itself, not the
      // surrounding block.
      return (
        <Text key={index} onPress={() => onInlinePress(item)} styles={styles.textLink} testID={item.testID}>
          {blockText(item)}
        </Text>
      );
    });
}

interface ClampedTextProps extends TextProps, Pick<BlockProps, 'onElipsizeChange'> {
  hiddenStyle: TextProps['style'];
}

/** Compares its height with that of an unseen, uncut copy; browsers do not report a text's lines. */
function ClampedText({ hiddenStyle, numberOfLines, onElipsizeChange, testID, ...props }: ClampedTextProps) {
  const [shownHeight, setShownHeight] = useState(0);
  const [fullHeight, setFullHeight] = useState(0);
  // Undefined until both copies are measured, so nothing is reported too early. The one-unit
  // margin absorbs rounding: 40.4 against 40 is not cut, 60 against 40 is.
  const isCut = shownHeight && fullHeight ? fullHeight > shownHeight + 1 : undefined;
  // Calls the latest callback without making it a dependency, so a parent that passes a new
  // function on each render does not trigger new reports.
  const report = useEffectEvent((cut: boolean) => onElipsizeChange?.(cut));
  useEffect(() => {
    if (isCut !== undefined) report(isCut);
  }, [isCut]);

  // The copy must get the same text props and width, or it would wrap differently. Its style takes
  // it out of the layout, and it carries no testID, so queries find one element.
  return (
    <View>
      <Text
        {...props}
        numberOfLines={numberOfLines}
        onLayout={(event) => setShownHeight(event.nativeEvent.layout.height)}
        testID={testID}
      />
      <Text
        {...props}
        aria-hidden
        onLayout={(event) => setFullHeight(event.nativeEvent.layout.height)}
        style={hiddenStyle}
      />
    </View>
  );
}

/**
 * Of the looks, only the headings begin with 'h', which is what gives them the heading role.
 */
export function ContentText({ look, ...props }: BlockProps & { look: TextKey }) {
  const { contentBlock, numberOfLines, onElipsizeChange, styles, titleRef } = props;
  const textProps: TextProps = {
    children: fillPlaceholders(props),
    numberOfLines,
    preset: look === 'text' ? 'body' : look,
    role: look.startsWith('h') ? 'heading' : undefined,
    styles: styles[look],
    testID: contentBlock.testID,
  };

  // Without both a limit and a listener there is nothing to compare, so one text is enough.
  if (!numberOfLines || !onElipsizeChange) return <Text ref={titleRef} {...textProps} />;
  return <ClampedText {...textProps} hiddenStyle={styles.hideContainer} onElipsizeChange={onElipsizeChange} />;
}

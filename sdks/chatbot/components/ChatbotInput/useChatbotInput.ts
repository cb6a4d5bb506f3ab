import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { type InputHandle, useAccessibility } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import { handleUserInput } from '../../utils/handleInput';
import { isInputReady } from '../../utils/liveAgent';
import { isOwn } from '../../utils/nodes';
import { useAttachmentUpload } from './useAttachmentUpload';
import { useTypingNotices } from './useTypingNotices';

const MAX_LENGTH = 1000;
/** So long after its Send key a keyboard may still correct the last word. */
const CORRECTION_MS = 50;

export interface ChatbotInputProps {
  /** Told the height of the bar, over which other things float. */
  setInputHeight: (height: number) => void;
}

export function useChatbotInput({ setInputHeight }: ChatbotInputProps) {
  const context = useChatbotContextOnly();
  const { content, getIcon, setState, state, styles, theme } = context;
  const [inputValue, setInputValue] = useState(state.draft);
  const [knownDraft, setKnownDraft] = useState(state.draft);
  // What could not be sent comes back, unless the member writes something else by then.
  if (state.draft !== knownDraft) {
    setKnownDraft(state.draft);
    if (!inputValue) setInputValue(state.draft);
  }
  const textInputRef = useRef<InputHandle>(null);
  const { isUploading, progress, upload } = useAttachmentUpload();
  useTypingNotices(inputValue);

  // A choice goes as it is made, and would take the screen reader's place with it.
  const { setAccessibilityFocus } = useAccessibility();
  const newest = state.messages.at(-1);
  const known = useRef(newest);
  useEffect(() => {
    if (newest?.id === known.current?.id) return;
    known.current = newest;
    if (isOwn(newest)) setAccessibilityFocus(textInputRef);
  }, [newest, setAccessibilityFocus]);

  // What is not sent yet is still there when the member comes back.
  const keepDraft = useEffectEvent(() => setState({ draft: inputValue }));
  useEffect(() => () => keepDraft(), []);

  const inputReady = isInputReady(state);
  async function submitInput(text: string): Promise<void> {
    if (!inputReady || isUploading || !(await upload()) || !text.trim()) return;
    setInputValue('');
    await handleUserInput({ userText: text }, context);
  }

  const [isKeyPressed, setKeyPressed] = useState(false);
  const submitCorrected = useEffectEvent(() => void submitInput(inputValue));
  useEffect(() => {
    if (!isKeyPressed) return;
    const timer = setTimeout(() => {
      setKeyPressed(false);
      submitCorrected();
    }, CORRECTION_MS);
    return () => clearTimeout(timer);
  }, [isKeyPressed]);

  return {
    attachment: state.attachment,
    content,
    getIcon,
    iconStyle: { color: theme.colorScheme.white, height: 20 * theme.scale, width: 20 * theme.scale },
    inputProps: {
      accessibilityLabel: content.chat.inputLabel,
      editable: true,
      maxLength: MAX_LENGTH,
      onChangeText: setInputValue,
      onSubmitEditing: () => setKeyPressed(true),
      placeholder: content.chat.inputPlaceholder,
      returnKeyType: 'send' as const,
      submitBehavior: 'submit' as const,
      value: inputValue,
    },
    inputReady,
    inputValue,
    isFull: inputValue.length >= MAX_LENGTH,
    isChatAttachmentUploading: isUploading,
    onLayoutChange: ({ nativeEvent }: LayoutChangeEvent) => setInputHeight(nativeEvent.layout.height),
    styles,
    submitInput,
    textInputRef,
    uploadProgressValue: progress,
  };
}

/** A key that is pressed in a browser. A phone's types know nothing of it. */
export interface WebKeyEvent {
  key: string;
  preventDefault: () => void;
}

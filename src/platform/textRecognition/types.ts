/** The blocks of text in a local image, read on the device. */
export type RecognizeText = (imageUri: string) => Promise<string[]>;

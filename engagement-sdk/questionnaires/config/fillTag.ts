/** A tag with its placeholder filled in. Without a tag there is nothing to track. */
export const fillTag = (tag: string | undefined, placeholder: string | undefined, value: string): string | undefined =>
  placeholder ? tag?.replace(placeholder, () => value) : tag;

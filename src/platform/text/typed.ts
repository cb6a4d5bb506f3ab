/** An iPhone's keyboard types curly apostrophes, which names and addresses in the records never have. */
export const straightenApostrophes = (text: string) => text.replace(/[‘’]/g, "'");

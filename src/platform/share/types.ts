/** The system's share sheet for a text; a file goes through `files.share`. False when the member closes it. */
export type ShareText = (content: { message: string; title?: string }) => Promise<boolean>;

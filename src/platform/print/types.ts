/** The system's print sheet for a page. It settles once the sheet is closed, whether or not anything was printed. */
export type PrintPage = (page: { html: string; title: string }) => Promise<void>;

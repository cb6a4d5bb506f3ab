/** After a write, a back end may promise JSON and send nothing. */
export const parseJson = (text: string): unknown => (text ? JSON.parse(text) : undefined);

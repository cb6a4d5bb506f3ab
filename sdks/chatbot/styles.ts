export const defaultStyles = () => ({});

export type ChatbotStyles = ReturnType<typeof defaultStyles>;

/** The form field of a question's answer. The form would read the dots and brackets of a question's id as a path. */
export const getAnswerField = (questionId: string) => questionId.replace(/[.[\]'"]/g, '·');

export function answerCorrectLength(answer = ''): boolean {
  return answer.length >= 4 && answer.length <= 20;
}

export function answerNoStartEndSpaces(answer = ''): boolean {
  return answer === answer.trim();
}

export function answerValidCharacters(answer = ''): boolean {
  return /^[a-zA-Z0-9\s$!@*|?]+$/.test(answer);
}

export function notMatchingQuestion({ question, answer }: { question?: string; answer?: string }): boolean {
  return answer?.toUpperCase() !== question?.toUpperCase();
}

export function noMatchingAnswers(list: readonly { answer?: string }[]): boolean {
  return new Set(list.map(({ answer }) => answer)).size === list.length;
}

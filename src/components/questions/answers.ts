// Stored answers come back as numbers or as their text.
export const isYes = (answer: unknown) => answer === 1 || answer === '1';
export const isNo = (answer: unknown) => answer === 0 || answer === '0';
export const isAnswered = ({ answer }: { answer?: unknown }) => isYes(answer) || isNo(answer);

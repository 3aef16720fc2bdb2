export type FaqEntry = { que: string; ans: string };

/** Answers by their questions. They are shown as one running text. */
export type FaqParagraph = Record<string, string>;

/** The subjects of a section by their titles. */
export type FaqSection = Record<string, FaqEntry[] | FaqParagraph>;

/** Android has flags in its own emoji font. */
export const flagFont: Record<string, number> = {};

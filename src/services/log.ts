type Facts = { operation?: string; status?: number; route?: string };

/** The app's only log. It takes listed facts and an error's kind: messages and objects may hold records or passwords. */
export function logProblem(what: string, error?: unknown, facts: Facts = {}) {
  // oxlint-disable-next-line no-console
  console.warn(
    `[problem] ${what}`,
    JSON.stringify({ ...facts, error: error instanceof Error ? error.name : undefined }),
  );
}

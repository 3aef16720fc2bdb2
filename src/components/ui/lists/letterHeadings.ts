/** The heading above each row that is the first with its initial, by the row's index. The order is the server's. */
export function letterHeadings(names: (string | null | undefined)[]) {
  const headings = new Map<number, string>();
  const seen = new Set<string>();
  names.forEach((name, index) => {
    const [initial] = (name ?? '').trim().toUpperCase();
    if (initial && !seen.has(initial)) headings.set(index, initial);
    seen.add(initial);
  });
  return headings;
}

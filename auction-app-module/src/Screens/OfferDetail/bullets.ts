/** The bullets of so many pages: three large ones that end with the current page, and two ever smaller at each side. */
export function getBullets(pages: number, current: number) {
  if (pages < 2) return [];
  const firstLarge = Math.max(0, current - 2);
  const lastLarge = Math.max(2, current);
  return Array.from({ length: pages }, (_, page) => page).flatMap(page => {
    const size = (['large', 'medium', 'small'] as const)[Math.max(0, firstLarge - page, page - lastLarge)];
    return size ? [{ page, size }] : [];
  });
}

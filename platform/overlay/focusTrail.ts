/** Where the focus may return to once a layer has gone, the likeliest first. Phones have no such focus. */
const trails = new Map<number, HTMLElement[]>();

/**
 * A browser's dialog gives the focus back to what had it before. That may have gone by then: a sheet's button opens the
 * dialog that tells what became of it, and the sheet leaves first. Then whatever had opened the sheet gets the focus.
 */
export function keepFocus(layer: number, layerBelow: number) {
  if (typeof document === 'undefined') return () => {};
  const before = document.activeElement as HTMLElement;
  trails.set(layer, [before, ...(trails.get(layerBelow) ?? [])]);
  return () => {
    const trail = trails.get(layer) ?? [];
    trails.delete(layer);
    // The dialog itself comes first.
    setTimeout(() => {
      if (document.activeElement !== document.body) return;
      // What has gone does not take the focus. What is left was in sight before.
      trail.some(element => {
        element.focus({ preventScroll: true });
        return document.activeElement !== document.body;
      });
    });
  };
}

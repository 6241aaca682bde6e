const { now } = performance;
let minutes = 0;

/** Purchases are looked for only so often in a minute, so a test that needs this takes one of its own. */
export function aMinuteLater() {
  minutes += 1;
  performance.now = () => now.call(performance) + minutes * 60_000;
}

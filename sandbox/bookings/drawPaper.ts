/** A specimen in the place of an identity card or a transfer slip. `name` is made of letters and hyphens. */
export function drawPaper(name: string) {
  const lines = [150, 190, 230, 270].map(
    (y, i) => `<rect x="210" y="${y}" width="${340 - i * 50}" height="14" rx="7" fill="#c5ceda"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="380" viewBox="0 0 600 380" font-family="sans-serif">
<rect width="600" height="380" rx="24" fill="#eef2f7"/>
<text x="40" y="80" font-size="32" fill="#253240">${name.replaceAll('-', ' ').toUpperCase()}</text>
<rect x="40" y="140" width="130" height="150" rx="12" fill="#c5ceda"/>${lines.join('')}
<text x="40" y="345" font-size="20" fill="#697381">SPECIMEN</text>
</svg>`;
}

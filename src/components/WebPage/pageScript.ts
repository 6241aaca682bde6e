/** Takes the site's header and margins away and fits the text to the screen; iOS does the latter itself. */
export const pageScript = `
  document.querySelectorAll('.new-paa__header-wrapper').forEach(header => { header.style.display = 'none'; });
  document.querySelectorAll('.c12').forEach(column => { column.style.padding = '0px 0px'; });
  if (!/iPad|iPhone|iPod/.test(navigator.platform)) {
    const scale = screen.width <= 800 ? (screen.width / window.innerWidth + 0.1).toFixed(2) : 1;
    const viewport = document.createElement('meta');
    viewport.name = 'viewport';
    viewport.content = 'width=device-width, initial-scale=' + scale;
    document.head.appendChild(viewport);
  }
  true;
`;

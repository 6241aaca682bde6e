import type { CameraLabels } from './camera';

const STYLES = {
  layer:
    'border:0;padding:0;margin:0;width:100vw;height:100dvh;max-width:none;max-height:none;background:#000;flex-direction:column;display:flex',
  picture: 'flex:1;min-height:0;width:100%;object-fit:contain',
  bar: 'display:flex;justify-content:center;gap:16px;padding:16px',
  button:
    'min-width:120px;min-height:48px;padding:0 24px;border:1px solid #fff;border-radius:24px;font:16px InterSemiBold,sans-serif;cursor:pointer',
};

interface Photo {
  content: Blob;
  width: number;
  height: number;
}

/** Most cameras open within this time, in milliseconds. */
const AT_ONCE = 300;

/**
 * Shows in a browser what the camera sees, above everything else, until a picture is taken. Nothing when the user leaves,
 * which must be possible from the start: a browser's question about the camera may stay without an answer.
 */
export async function photograph(
  openStream: () => Promise<MediaStream>,
  labels: CameraLabels,
): Promise<Photo | undefined> {
  const opening = openStream();
  // Without a camera nothing flashes up.
  await Promise.race([opening, new Promise(resolve => setTimeout(resolve, AT_ONCE))]);

  const layer = add(document.body, 'dialog', STYLES.layer);
  const picture = add(layer, 'video', STYLES.picture);
  const bar = add(layer, 'div', STYLES.bar);
  const leave = addButton(bar, labels.cancel, 'color:#fff;background:none');
  const take = addButton(bar, labels.takePhoto, 'color:#000;background:#fff');
  // The sheet below closes on Escape as well.
  layer.addEventListener('keydown', event => event.stopPropagation());
  const left = new Promise<undefined>(resolve => {
    leave.onclick = layer.oncancel = () => resolve(undefined);
  });
  const taken = new Promise(resolve => (take.onclick = resolve));
  const photo = opening.then(async stream => {
    Object.assign(picture, { srcObject: stream, muted: true, playsInline: true });
    await picture.play();
    await taken;
    return still(picture);
  });
  layer.showModal();

  try {
    return await Promise.race([left, photo]);
  } finally {
    layer.remove();
    // The stream may come when the user has left.
    opening.then(close, () => {});
  }
}

const close = (stream: MediaStream) => stream.getTracks().forEach(track => track.stop());

async function still(picture: HTMLVideoElement): Promise<Photo> {
  const { videoWidth: width, videoHeight: height } = picture;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')!.drawImage(picture, 0, 0);
  const content = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/jpeg', 0.9));
  return { content: content!, width, height };
}

function add<Tag extends keyof HTMLElementTagNameMap>(parent: HTMLElement, tag: Tag, style: string) {
  const element = parent.appendChild(document.createElement(tag));
  element.style.cssText = style;
  return element;
}

function addButton(parent: HTMLElement, label: string, style: string) {
  const button = add(parent, 'button', `${STYLES.button};${style}`);
  button.textContent = label;
  return button;
}

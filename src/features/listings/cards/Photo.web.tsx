import type { CSSProperties, SyntheticEvent } from 'react';

const cover: CSSProperties = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' };

const hide = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
  currentTarget.style.visibility = 'hidden';
};

/** The browser's own element: the kit's picture draws itself four times over, too often for a list that scrolls. */
export function Photo({ address }: { address: string }) {
  return <img key={address} src={address} alt="" draggable={false} style={cover} onError={hide} />;
}

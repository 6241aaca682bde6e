import type { CSSProperties, SyntheticEvent } from 'react';
import type { ImageURISource } from 'react-native';
import type { ImageWithLoaderProps } from './ImageWithLoader';

const cover: CSSProperties = { width: '100%', height: '100%', objectFit: 'cover' };

/**
 * One element of the browser's own, with the fallback as its background. The kit's picture is three, and draws itself
 * four times over: too much for a list that scrolls.
 */
export function ImageWithLoader({ source, fallbackSource }: ImageWithLoaderProps) {
  // The bundler gives browsers a record for each of the app's own pictures, where phones get a number.
  const fallback = (fallbackSource as ImageURISource).uri!;
  const address = typeof source === 'string' ? source : fallback;

  const showFallback = ({ currentTarget: picture }: SyntheticEvent<HTMLImageElement>) => {
    if (picture.getAttribute('src') !== fallback) picture.src = fallback;
  };

  return (
    <img
      // A row that is used again must not show its former car meanwhile.
      key={address}
      src={address}
      alt=""
      draggable={false}
      style={{ ...cover, background: `url("${fallback}") center / cover` }}
      onError={showFallback}
    />
  );
}

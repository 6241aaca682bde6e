// Made by scripts/makePictures.mjs from assets/sources/drawings/ClicksIcon.svg.
import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from './Canvas';

/**
 * Two open rings and a pointer in one filled path, so one colour serves all. The rings are
 * outlines, not strokes: radii 13.85 and 11.35 leave a band of 2.5, closed by round ends of radius
 * 1.25. A strokeWidth would thicken the shapes, not set the line.
 */
export function ClicksIcon(props: DrawingProps) {
  return (
    <Canvas width={35} height={36} viewBox="0 0 35 36" {...props}>
      <Path
        fill="#1270EC"
        d="M15.65 27.97A13.85 13.85 0 0 1 0.35 14.2A13.85 13.85 0 1 1 27.97 15.65A1.25 1.25 0 0 1 25.49 15.39A11.35 11.35 0 1 0 2.85 14.2A11.35 11.35 0 0 0 15.39 25.49A1.25 1.25 0 0 1 15.65 27.97ZM13.07 22.27A8.15 8.15 0 0 1 6.05 14.2A8.15 8.15 0 0 1 22.27 13.07A1.25 1.25 0 0 1 19.8 13.41A5.65 5.65 0 0 0 8.55 14.2A5.65 5.65 0 0 0 13.41 19.8A1.25 1.25 0 0 1 13.07 22.27ZM14.2 15.6a1.35 1.35 0 0 1 1.75-1.75l16.9 6.2a1.35 1.35 0 0 1 0 2.53l-6.6 2.55a1.35 1.35 0 0 0-.77.77l-2.55 6.6a1.35 1.35 0 0 1-2.53 0Z"
      />
    </Canvas>
  );
}

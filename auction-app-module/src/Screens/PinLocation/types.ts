import type { Coordinate } from '../../Navigation/params';

export interface PinMapProps {
  /** What the map shows first; it moves there whenever it is given another. */
  focus: Coordinate;
  pin: Coordinate;
  /** Where the device was last found. Phones draw that by themselves, while `showsUser` is set. */
  position: Coordinate | undefined;
  showsUser: boolean;
  /** Somebody has put a hand on the map, whatever for. */
  onTouch: () => void;
  /** The marker was lifted. */
  onDragStart: () => void;
  /** The map was tapped, or the marker dropped. */
  onPin: (point: Coordinate) => void;
}

/** A few streets. */
export const ZOOM = 17;
export const CAMERA_MOVE_MS = 1000;
export const MARKER = { width: 32, height: 40 };

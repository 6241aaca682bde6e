// Made by scripts/makePictures.mjs from assets/sources/pieces/standing.svg.
import { G, Path } from 'react-native-svg';

/**
 * Draws a person with one arm hanging and the other bent outwards, built from back to front. The
 * hanging arm comes first so that the torso covers its shoulder, and the other arm comes after the
 * torso to lie over it. In both arms the wider sleeve is painted after the forearm and hides where
 * they join. The soles rest at 94, which callers use to stand the figure on the ground.
 */
export function Standing() {
  return (
    <G fill="none">
      <Path stroke="#FDBA74" strokeWidth={5} strokeLinecap="round" d="M12 46 11 53" />
      <Path
        stroke="#5E2876"
        strokeWidth={7.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M14 27 9.5 37 12 45"
      />
      <Path
        fill="#1E293B"
        d="M8.5 90H19A1.5 1.5 0 0 1 20.5 91.5V94H6.5A2 2 0 0 1 5 91.5ZM25 90H30.5L35.5 91.5A2 2 0 0 1 36 94H25Z"
      />
      <Path fill="#242A5E" d="M18 49H28.3L31 90H24.2L18 56Z" />
      <Path fill="#2F3676" d="M11.8 49H24L17.5 90H9.8Z" />
      <Path fill="#FDBA74" d="M17.5 15H23.5V25H17.5Z" />
      <Path fill="#733290" d="M11 28A6 6 0 0 1 16 22.3L20.5 25 25 22.3A6 6 0 0 1 29.5 28L28.7 52H11.6Z" />
      <Path
        stroke="#FED7AA"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M40 30 47.5 25"
      />
      <Path
        stroke="#733290"
        strokeWidth={7.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M26 27 33 35 40.5 30"
      />
      <Path fill="#FED7AA" d="M14.5 8H26.5V13.5A6 6 0 0 1 14.5 13.5Z" />
      <Path
        fill="#23262A"
        d="M13.5 14C11 6 14 1 20.5 1S29 4.5 27.5 9C23 9.5 19 8.5 17 6.5 17 9.5 16 12 13.5 14Z"
      />
    </G>
  );
}

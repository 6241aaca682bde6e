import { directed } from '@sellvane/platform/mirror/directed';
import { useSyncExternalStore } from 'react';
import { Icon } from '#/components/Icon';
import {
  Box,
  Center,
  HStack,
  Pressable,
  Slider,
  SliderFilledTrack,
  SliderThumb,
  SliderTrack,
  Spinner,
  Text,
} from '#/components/kit';
import { audioDurationTime } from '#/core/format';
import { translate } from '#/core/texts';
import type { Playback } from '#/features/callTracking/playback/createPlayback';

interface AudioPlayerProps {
  playback: Playback;
  /** The call's `recording`. */
  url: string;
  /** Highlighted: the call is from yesterday. */
  active: boolean;
  /** The call was answered. */
  playable: boolean;
  isLarge: boolean;
}

/** How far an arrow key moves a recording, in milliseconds. */
const STRIDE = 5000;

const cover = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  right: 0,
  bg: 'rgba(0, 0, 0, 0.6)',
} as const;

/** The controls of one recording. It holds no state: its row may stand for another call at any moment. */
export function AudioPlayer({ playback, url, active, playable, isLarge }: AudioPlayerProps) {
  const { phase, position, length } = useSyncExternalStore(playback.subscribe, () => playback.stateOf(url));
  const isPlaying = phase === 'playing';

  return (
    <HStack
      alignItems="center"
      minH="$11"
      w={isLarge ? '95%' : '$full'}
      borderRadius="$md"
      overflow="hidden"
      bg={active ? '$blue100' : '$grey50'}
    >
      {phase === 'loading' ? (
        <Spinner testID="audio-loading" size="small" w="$11" />
      ) : (
        <Pressable
          role="button"
          accessibilityLabel={translate(isPlaying ? 'pause_recording' : 'play_recording')}
          isDisabled={!playable}
          onPress={() => (isPlaying ? playback.pauseAudio(url) : playback.playAudio(url))}
        >
          <Center w="$11" h="$11" transform={[{ scaleX: directed(1, -1) }]}>
            <Icon
              name={isPlaying ? 'pause' : 'play-arrow'}
              size="xl"
              color={isPlaying ? '$blue600' : '$grey400'}
            />
          </Center>
        </Pressable>
      )}
      {/* Nobody knows how far a recording without a length has come. */}
      {!length && position > 0 ? (
        <Box flex={1} />
      ) : (
        <Slider
          accessibilityLabel={translate('audio_player')}
          flex={1}
          size="sm"
          hitSlop={{ top: 14, bottom: 14 }}
          opacity={playable ? 1 : 0}
          value={position}
          maxValue={length || 100}
          stride={STRIDE}
          isReadOnly={!isPlaying && phase !== 'paused'}
          onChange={to => playback.seekAudio(url, to)}
        >
          <SliderTrack bg="$grey200">
            <SliderFilledTrack bg="$blue600" />
          </SliderTrack>
          <SliderThumb bg="$blue600" />
        </Slider>
      )}
      <Text
        minWidth={60}
        flexShrink={0}
        textAlign="center"
        variant="caption"
        color={active ? '$blue600' : '$grey500'}
      >
        {audioDurationTime(length ? length - position : position)}
      </Text>
      {playable ? null : (
        <Center {...cover}>
          <Text fontFamily="$medium" fontSize={isLarge ? 16 : 14} color="$white">
            {translate('not_answered')}
          </Text>
        </Center>
      )}
    </HStack>
  );
}

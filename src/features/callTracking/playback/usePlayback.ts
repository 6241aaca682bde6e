import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { EVENTS, trackEvent } from '#/core/analytics';
import { refreshToken } from '#/core/client';
import { useShowToast } from '#/core/state/toastState';
import { createPlayback, type OpenSound } from './createPlayback';
import { followHeadphones } from './followHeadphones';

/** The audio package is loaded with the first recording. */
const openSound: OpenSound = async (recording, listeners) =>
  (await import('./openSound')).openSound(recording, listeners);

const onPlay = () =>
  trackEvent('EVENT_NAME_PLAY_CALL_TRACKING', {
    pagetype: EVENTS.PAGE_TYPE_LEADS_PAGE,
    page_section: EVENTS.PAGE_SECTION_CALL_TRACKING,
  });

/** The playback of a screen's recordings. It falls silent when the screen is covered or left, or the headphones go. */
export function usePlayback() {
  const showToast = useShowToast();
  const [playback] = useState(() =>
    createPlayback({
      openSound,
      renewAccess: refreshToken,
      onPlay,
      onUnplayable: () => showToast('error', 'audio_not_playable'),
    }),
  );
  useFocusEffect(
    useCallback(() => {
      const unfollow = followHeadphones(playback.stop);
      return () => {
        unfollow();
        playback.stop();
      };
    }, [playback]),
  );
  return playback;
}

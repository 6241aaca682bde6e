import { isDrawnByBrowser, isIOS } from '@sellvane/platform/device';
import { stayAwake } from '@sellvane/platform/stayAwake';
import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { botProtectionHeaders } from '#/core/client/botProtection';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { getAccessToken } from '#/core/storage';
import { fetchCallRecording } from '../callTrackingApi';
import type { OpenSound } from './createPlayback';
import { soundSource } from './soundSource';

const UPDATE_INTERVAL = 200;

const toMilliseconds = (seconds: number) => Math.round(seconds * 1000) || 0;

/** The one place that knows the audio package. */
export const openSound: OpenSound = async (recording, { onStatus, onFailure, onPiece, signal }) => {
  // An iPhone whose ringer is off would play without a sound.
  if (isIOS) await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'doNotMix' });
  const address = await fetchCallRecording(recording);
  const headers = { ...(await botProtectionHeaders()), 'X-Access-Token': getAccessToken() ?? '' };
  const { source, free } = await soundSource(address, headers, { onPiece, signal });

  const player = createAudioPlayer(source, { updateInterval: UPDATE_INTERVAL });
  const statuses = player.addListener('playbackStatusUpdate', status => {
    if (status.error) return onFailure(new Error(status.error));
    if (!status.isLoaded) return;
    const isPlaying = status.playing && !status.didJustFinish;
    // The last status of an iPhone that was paused may still say that it plays.
    stayAwake('recording', isPlaying && !(isIOS && player.paused));
    onStatus({
      isPlaying,
      hasEnded: status.didJustFinish,
      position: toMilliseconds(status.currentTime),
      // An iPhone's first status may come without the length that its player knows already.
      length: toMilliseconds(status.duration || player.duration),
    });
  });

  return {
    play() {
      player.play();
      return !(isDrawnByBrowser && player.paused);
    },
    pause: () => player.pause(),
    seek: position =>
      void player.seekTo(position / 1000).catch(reportAs(ExceptionContexts.SOUND_SET_STATUS_EXCEPTION)),
    unload() {
      statuses.remove();
      stayAwake('recording', false);
      player.pause();
      player.remove();
      player.release();
      free();
    },
  };
};

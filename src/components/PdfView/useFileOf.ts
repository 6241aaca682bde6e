import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * The file to show: a document from the network is downloaded first. Nobody's papers may stay behind on the phone, so
 * the copy goes with the viewer, even when that is left in the middle of the download.
 */
export function useFileOf(source: string, onError?: (error: unknown) => void) {
  const isRemote = /^https?:/.test(source);
  const [copy, setCopy] = useState<string>();
  const report = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    if (!isRemote) return;
    const file = new File(Paths.cache, `${randomUUID()}.pdf`);
    const visit = new AbortController();
    const discard = () => {
      if (file.exists) file.delete();
    };
    File.downloadFileAsync(source, file, { signal: visit.signal })
      .then(() => setCopy(file.uri))
      .catch(error => {
        if (!visit.signal.aborted) report(error);
      })
      .finally(() => {
        if (visit.signal.aborted) discard();
      });
    return () => {
      visit.abort();
      discard();
    };
  }, [source, isRemote]);

  return isRemote ? copy : source;
}

import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import { tokens } from '#/components/kit';
import { exceptionHandler } from '#/core/reporting';

let loading: Promise<void> | undefined;

const load = () =>
  (loading ??= loadAsync(tokens.fonts.signature, require('../../assets/fonts/Meddon-Regular.ttf')));

function forget(failure: unknown) {
  loading = undefined;
  exceptionHandler(failure);
}

/** The family of the handwriting font, once it is there. Few ever sign, so the start does not wait for it. */
export function useSignatureFont() {
  const [family, setFamily] = useState<string>();
  useEffect(() => {
    load().then(() => setFamily(tokens.fonts.signature), forget);
  }, []);
  return family;
}

import { isRTL } from '@sellvane/platform/mirror';
import { Text } from 'react-native';
import { Language, translate } from '#/core/texts';

/** An English run has no Arabic face of its own, and the system's looks a size smaller than the Latin one. */
const ARABIC_SCALE = isRTL ? 1 : 1.25;

interface LanguageNameProps {
  code: string;
  /** Of the text around it, whose face and colour it takes. */
  fontSize: number;
}

/** A language as it calls itself. */
export function LanguageName({ code, fontSize }: LanguageNameProps) {
  if (code !== Language.AR) return translate('english');
  return <Text style={{ fontSize: fontSize * ARABIC_SCALE }}>{translate('arabic')}</Text>;
}

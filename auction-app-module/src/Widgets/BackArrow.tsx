/*
 * Shows the back icon with a translated label and the `mirrored` style; where a press leads is up
 * to the caller's `onPress`.
 */
import { IC_NEW_BACK } from '../Assets/Images';
import { useTexts } from '../Translations/useTexts';
import { ClickableIcon } from './ClickableIcon';
import { mirrored } from './styles';

export function BackArrow({ onPress, testID = 'auction-back' }: { onPress: () => void; testID?: string }) {
  const t = useTexts();
  return (
    <ClickableIcon
      img={IC_NEW_BACK}
      style={mirrored}
      label={t('Controls.back')}
      testID={testID}
      onPress={onPress}
    />
  );
}

import { useNavigation } from '@react-navigation/native';
import { NEGOTIATIONS_DETATL_SCREEN } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { useTexts } from '../../Translations/useTexts';
import { Button } from '../../Widgets/Button';

export function ViewNegotiationButton({ id }: { id: number | undefined }) {
  const t = useTexts();
  const navigation = useNavigation();
  if (id === undefined) return null;
  const open = () => navigateUsingHook(navigation, NEGOTIATIONS_DETATL_SCREEN, { data: { id } });
  return (
    <Button isLight testID="view-detail" onPress={open}>
      {t('OfferDetail.viewDetail')}
    </Button>
  );
}

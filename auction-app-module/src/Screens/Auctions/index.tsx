import { MainHeader } from '../../Widgets/MainHeader';
import { ScreenFrame } from '../../Widgets/ScreenFrame';

export function Auctions() {
  return (
    <ScreenFrame testID="auctions-home" edges={[]}>
      <MainHeader showBackIcon />
    </ScreenFrame>
  );
}

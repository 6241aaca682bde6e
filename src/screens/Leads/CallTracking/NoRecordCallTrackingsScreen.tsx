import { IMAGES } from '#/core/images';
import { useFormatMessage } from '#/core/texts';
import { EmptyCallTrackingScreen } from './EmptyCallTrackingScreen';

export function NoRecordCallTrackingsScreen() {
  const formatMessage = useFormatMessage();
  return (
    <EmptyCallTrackingScreen
      imgSrc={IMAGES.EMPTY_CALLTRACKING_DATA}
      title={formatMessage('call_tracking_empty_state.empty_title')}
      desc={formatMessage('call_tracking_empty_state.empty_desc')}
    />
  );
}

import { Heading, Text } from '#/components/kit';
import { isWeb } from '@sellvane/platform/device';
import { useFormatMessage } from '#/core/texts';
import { deletionDay } from './deletionDay';
import { NoticeBox } from './NoticeBox';

export function PausedListing({ lastStatusModifiedData = '' }: { lastStatusModifiedData?: string }) {
  const formatMessage = useFormatMessage();
  if (!lastStatusModifiedData) return null;

  const day = deletionDay(lastStatusModifiedData, formatMessage);
  return (
    <NoticeBox testID="paused-listing">
      <Heading fontSize={16} color="$grey1000">
        {formatMessage('inactive_listing')}
      </Heading>
      <Text lineHeight={21} color="$grey700">
        {formatMessage(isWeb ? 'paused_desc_1_web' : 'paused_desc_1')}
      </Text>
      <Text lineHeight={21} color="$grey700">
        {formatMessage('paused_desc_2')}
        <Text fontFamily="$heading" color="$grey1000">
          {day}
        </Text>
        {formatMessage('paused_desc_3')}
      </Text>
    </NoticeBox>
  );
}

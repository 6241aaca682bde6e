import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { Icon } from '#/components/Icon';
import { Box, Center, HStack, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { openOutside } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';
import { translate } from '#/core/texts';
import { hidePhoneNumber } from '#/core/utilities';
import type { CallTrackingRecord } from '#/features/callTracking/callTrackingApi';
import type { Playback } from '#/features/callTracking/playback/createPlayback';
import { contactLinks } from '#/features/leads/contactLinks';
import { useDay } from '#/features/leads/lead';
import { phoneNumberIn } from '#/features/phone/phoneNumberIn';
import { AudioPlayer } from './AudioPlayer';

interface CallRowProps {
  call: CallTrackingRecord;
  index: number;
  showsNumber: boolean;
  isLarge: boolean;
  playback: Playback;
}

const rule = { borderBottomWidth: '$1', borderColor: '$grey100' } as const;
const tableRow = { alignItems: 'center', space: 'md', ...rule } as const;

export function CallRow({ call, index, showsNumber, isLarge, playback }: CallRowProps) {
  const testID = `calltracking-item-${index}`;
  const number = inOnePiece(showsNumber ? (call.client_number ?? '') : hidePhoneNumber(call.client_number));
  const day = useDay(call.call_date);

  const player = (
    <AudioPlayer
      playback={playback}
      url={call.recording ?? ''}
      active={day.isYesterday}
      playable={call.status === 'answered'}
      isLarge={isLarge}
    />
  );
  const date = (
    <Text fontSize={isLarge ? 14 : 12} color={day.isYesterday ? '$blue500' : '$grey500'}>
      {day.text}
    </Text>
  );

  return isLarge ? (
    <HStack testID={testID} minH={85} {...tableRow}>
      <Text flex={1}>{number}</Text>
      <Box flex={5}>{player}</Box>
      <Box flex={1}>{date}</Box>
    </HStack>
  ) : (
    <VStack testID={testID} minH={100} justifyContent="center" gap={8} px="$4" bg="$white" {...rule}>
      <HStack alignItems="center" gap="$2">
        <Text flex={1}>
          <Text fontFamily="$heading">{`${translate('phone_number')}:`}</Text> {number}
        </Text>
        {date}
      </HStack>
      <HStack alignItems="center" gap="$3">
        <Box flex={1}>{player}</Box>
        <CallButton number={phoneNumberIn(call.client_number)} />
      </HStack>
    </VStack>
  );
}

/** Above the rows of a wide window. */
export function ColumnTitles() {
  return (
    <HStack pb="$3" {...tableRow}>
      <Text flex={1} fontFamily="$heading">
        {translate('phone_number')}
      </Text>
      <Text flex={5} fontFamily="$heading">
        {translate('recording')}
      </Text>
      <Text flex={1} fontFamily="$heading">
        {translate('date')}
      </Text>
    </HStack>
  );
}

/** A user who sees the number masked may still call it back. */
function CallButton({ number }: { number: string | undefined }) {
  return (
    <PressableWithEffect
      accessibilityLabel={translate('call')}
      borderRadius="$full"
      bg={number ? '$green600' : '$grey200'}
      pressedBgColor="$green700"
      isDisabled={!number}
      onPress={() =>
        number && openOutside(contactLinks.call(number), ExceptionContexts.CALL_LEAD_USER_PHONE_EXCEPTION)
      }
    >
      <Center w="$11" h="$11">
        <Icon name="call" size="md" color="$white" />
      </Center>
    </PressableWithEffect>
  );
}

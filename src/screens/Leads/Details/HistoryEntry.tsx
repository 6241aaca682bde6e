import { directed } from '@sellvane/platform/mirror/directed';
import { Icon, type IconProps, MaterialCommunityIcons } from '#/components/Icon';
import { Center, type ColorValue, HStack, Text, VStack } from '#/components/kit';
import { type TextKey, translate } from '#/core/texts';
import { type LeadHistoryEntry, prepareLeadsName, useDay } from '#/features/leads/lead';

interface Look {
  icon: IconProps;
  circle?: ColorValue;
  title: TextKey;
  describe: (name: string) => string;
}

/** A verb in Arabic would say whether a man or a woman called. */
const did = (deed: TextKey) => (name: string) =>
  directed(`${name} ${translate(deed)}`, `${translate(deed)}: ${name}`);
const viewedNumber = (name: string) => translate('viewed_ur_number', { name });

const looks = new Map<string | undefined, Look>([
  ['callphone', { icon: { name: 'call' }, title: 'phone', describe: did('called_you') }],
  ['showphone', { icon: { name: 'call' }, title: 'phone', describe: viewedNumber }],
  ['sms', { icon: { name: 'sms' }, title: 'sms', describe: did('send_txt_msg') }],
  [
    'whatsapp',
    {
      icon: { as: MaterialCommunityIcons, name: 'whatsapp', color: '$green400' },
      circle: '$green50',
      title: 'whatsapp',
      describe: did('send_txt_msg'),
    },
  ],
]);
const otherKind: Look = { icon: { name: 'chat' }, title: 'chat', describe: viewedNumber };

export function HistoryEntry({ contact, isLast }: { contact: LeadHistoryEntry['_source']; isLast: boolean }) {
  const { icon, circle = '$blue50', title, describe } = looks.get(contact.lead_type) ?? otherKind;
  const name = prepareLeadsName(contact.user_first_name, contact.user_last_name);
  const day = useDay(contact.date_sent);
  return (
    <HStack
      testID="lead-history-entry"
      alignItems="center"
      gap="$3"
      mx="$4"
      py="$3"
      borderBottomWidth={isLast ? '$0' : '$1'}
      borderColor="$grey100"
    >
      <Center w="$10" h="$10" borderRadius="$full" bg={circle}>
        <Icon size="md" color="$blue400" {...icon} />
      </Center>
      <VStack flex={1} gap={2}>
        <HStack alignItems="center" justifyContent="space-between">
          <Text fontFamily="$heading">{translate(title)}</Text>
          <Text variant="caption" color={day.isYesterday ? '$blue500' : '$grey500'}>
            {day.text}
          </Text>
        </HStack>
        <Text fontSize={13} color="$grey600">
          {describe(name)}
        </Text>
      </VStack>
    </HStack>
  );
}

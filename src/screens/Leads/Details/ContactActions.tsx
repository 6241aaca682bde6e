import { openAddress } from '@sellvane/platform/openAddress';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, type IconProps, MaterialCommunityIcons } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { type EventName, EVENTS, trackEvent } from '#/core/analytics';
import { type ExceptionContext, ExceptionContexts, reportAs } from '#/core/reporting';
import { useShowToast } from '#/core/state/toastState';
import { translate } from '#/core/texts';
import { useWindowSizes } from '#/core/windowSize';
import { contactLinks } from '#/features/leads/contactLinks';
import type { Lead, LeadHistoryEntry } from '#/features/leads/lead';
import { phoneNumberIn } from '#/features/phone/phoneNumberIn';

interface Action {
  way: keyof typeof contactLinks;
  /** The kinds of contact that it is an answer to. */
  answers: (string | undefined)[];
  icon: IconProps;
  event: EventName;
  failure: ExceptionContext;
}

const actions: Action[] = [
  {
    way: 'call',
    answers: ['callphone', 'showphone'],
    icon: { name: 'call' },
    event: 'EVENT_NAME_CALL_LEAD',
    failure: ExceptionContexts.CALL_LEAD_USER_PHONE_EXCEPTION,
  },
  {
    way: 'sms',
    answers: ['sms'],
    icon: { name: 'sms' },
    event: 'EVENT_NAME_SMS_LEAD',
    failure: ExceptionContexts.SMS_LEAD_USER_PHONE_EXCEPTION,
  },
  {
    way: 'whatsapp',
    answers: ['whatsapp'],
    icon: { as: MaterialCommunityIcons, name: 'whatsapp' },
    event: 'EVENT_NAME_WHATSAPP_LEAD',
    failure: ExceptionContexts.WHATSAPP_LEAD_USER_PHONE_EXCEPTION,
  },
];

/** Answers the buyer, in those ways that the buyer has used. */
export function ContactActions({ lead, history }: { lead: Lead; history: LeadHistoryEntry[] }) {
  const showToast = useShowToast();
  const { bottom } = useSafeAreaInsets();
  const { fontScale } = useWindowSizes();

  const contact = ({ way, event, failure }: Action) => {
    const number = phoneNumberIn(lead.user_phone);
    if (!number) {
      showToast('warning', {
        title: translate('leads_history_cta.title'),
        message: translate('leads_history_cta.msg'),
      });
      return;
    }
    trackEvent(
      event,
      {
        pagetype: EVENTS.PAGE_TYPE_LEADS_DETAIL,
        listing_id: lead.listing_id,
      },
      ExceptionContexts.EVENT_NAME_LEADS_HISTORY_ACTION_ERROR,
    );
    openAddress(contactLinks[way](number, lead.listing_title)).catch(reportAs(failure));
  };

  const offered = actions.filter(({ answers }) =>
    history.some(({ _source }) => answers.includes(_source.lead_type)),
  );
  if (!offered.length) return null;
  return (
    <HStack mt="auto" flexWrap="wrap" bg="$white" gap="$2" px="$4" pt="$3" pb={bottom + 12}>
      {offered.map(action => (
        <PressableWithEffect
          key={action.way}
          testID={`lead-${action.way}-btn`}
          flex={1}
          // Its longest word.
          minWidth={72 * fontScale}
          borderRadius="$md"
          bg="$blue100"
          pressedBgColor="$blue200"
          onPress={() => contact(action)}
        >
          {/* In a narrow button the word goes under its glyph. */}
          <HStack
            flexWrap="wrap"
            alignItems="center"
            alignContent="center"
            justifyContent="center"
            columnGap="$1"
            px="$1"
            minH="$12"
          >
            <Icon size="sm" color="$blue600" {...action.icon} />
            <Text fontFamily="$heading" fontSize={13} color="$blue600">
              {translate(action.way)}
            </Text>
          </HStack>
        </PressableWithEffect>
      ))}
    </HStack>
  );
}

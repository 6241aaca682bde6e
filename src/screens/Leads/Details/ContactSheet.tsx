import { directed, leftToRight } from '@sellvane/platform/mirror/directed';
import { Bottomsheet } from '#/components/Bottomsheet';
import { Icon } from '#/components/Icon';
import { HStack, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { translate } from '#/core/texts';
import type { Lead } from '#/features/leads/lead';

interface ContactSheetProps {
  lead: Lead;
  onClose: () => void;
  onPastInquiries: (userId: string) => void;
}

export function ContactSheet({ lead, onClose, onPastInquiries }: ContactSheetProps) {
  const userId = lead.user_unique_id;

  return (
    <Bottomsheet open onClose={onClose} title={translate('contact_details')}>
      <Detail label={translate('email')} value={lead.user_email} />
      <Detail label={translate('phone')} value={lead.user_phone} />
      {userId ? (
        <PressableWithEffect
          testID="view-past-inquiries"
          role="link"
          alignSelf="flex-start"
          borderRadius="$sm"
          onPress={() => onPastInquiries(userId)}
        >
          <HStack alignItems="center" gap="$1" minH="$11">
            <Text fontFamily="$medium" color="$blue600">
              {translate('view_past_inquiries')}
            </Text>
            <Icon
              name="arrow-right-alt"
              size="md"
              color="$blue600"
              transform={[{ scaleX: directed(1, -1) }]}
            />
          </HStack>
        </PressableWithEffect>
      ) : null}
    </Bottomsheet>
  );
}

function Detail({ label, value = '' }: { label: string; value?: string }) {
  return (
    <VStack mb="$3">
      <Text fontFamily="$heading">{`${label}:`}</Text>
      <Text selectable textAlign="left" style={leftToRight}>
        {value}
      </Text>
    </VStack>
  );
}

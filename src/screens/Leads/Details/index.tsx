import { useOnceClosed } from '@sellvane/platform/overlay/useOnceClosed';
import { useState } from 'react';
import { HeaderButton } from '#/components/HeaderButton';
import { Box, Heading, HStack, VStack } from '#/components/kit';
import { EVENTS } from '#/core/analytics';
import { useHeader, useRoutes } from '#/core/routes';
import { useIsLowWindow } from '#/core/windowSize';
import { headerTitleOf, type Lead } from '#/features/leads/lead';
import { usePageView } from '../usePageView';
import { ContactSheet } from './ContactSheet';
import { LeadListing } from './LeadListing';
import { LeadsHistory } from './LeadsHistory';
import { useLeadListing } from './useLeadListing';

/** A page of the stack is given its route, a page in the detail modal the lead itself. */
type LeadDetailsProps = { route: { params: { lead: Lead } } } | { lead: Lead; isModalView: true };

/** One lead: the car, what the buyer has done so far, and the ways to answer. */
export function LeadDetails(props: LeadDetailsProps) {
  const isModalView = 'isModalView' in props;
  const { lead } = isModalView ? props : props.route.params;
  const isLow = useIsLowWindow();
  const fullName = [lead.user_first_name, lead.user_last_name].filter(Boolean).join(' ');
  const [isSheetOpen, setSheetOpen] = useState(false);
  const onceClosed = useOnceClosed();
  const routes = useRoutes();
  // Requests wait for one another. The history's goes first, as children's do: the buttons depend on it.
  const car = useLeadListing(lead.listing_uuid);

  const contactButton = <ContactButton onPress={() => setSheetOpen(true)} />;
  useHeader({ title: fullName ? headerTitleOf(fullName) : undefined, right: contactButton });
  usePageView({ pagetype: EVENTS.PAGE_TYPE_LEADS_DETAIL, listing_id: lead.listing_id });

  const closeSheet = () => setSheetOpen(false);
  const showPastInquiries = (userId: string) => {
    closeSheet();
    onceClosed(() => routes.open('UserSpecificLeads', { user_fullname: fullName, user_id: userId }));
  };

  return (
    <VStack flex={1} bg="$grey50">
      <VStack flex={1} w="$full" maxWidth={720} alignSelf="center">
        {isModalView ? (
          <HStack bg="$white" px="$4" pb="$3" alignItems="center" justifyContent="space-between">
            <Heading variant="title">{headerTitleOf(fullName)}</Heading>
            {contactButton}
          </HStack>
        ) : null}
        <Box flex={1} flexDirection={isLow ? 'row' : 'column'} gap="$2">
          {isLow ? (
            <Box w="50%">
              <LeadListing {...car} />
            </Box>
          ) : null}
          <LeadsHistory
            lead={lead}
            above={
              isLow ? null : (
                <Box mb="$2">
                  <LeadListing {...car} />
                </Box>
              )
            }
          />
        </Box>
      </VStack>
      {isSheetOpen ? (
        <ContactSheet lead={lead} onClose={closeSheet} onPastInquiries={showPastInquiries} />
      ) : null}
    </VStack>
  );
}

function ContactButton({ onPress }: { onPress: () => void }) {
  return (
    <HeaderButton icon="account-circle" label="contact_details" borderRadius="$full" onPress={onPress} />
  );
}

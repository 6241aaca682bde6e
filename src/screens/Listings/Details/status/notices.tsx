/*
 * Holds the notices for rejected and paused listings, which share NoticeBox as their frame. A
 * rejection goes from its code through the rejections table to a text key, which gives both title
 * and explanation. A pause goes from its date through deletionDay to a readable day. The texts
 * come from translate, so the components need no hook for them.
 */
import { isWeb } from '@sellvane/platform/device';
import { RejectedListingIcon } from '#/components/icons/RejectedListingIcon';
import { Divider, Heading, Text, VStack, type VStackProps } from '#/components/kit';
import { POSTING_GUIDELINES, SUPPORT_TEAM } from '#/core/addresses';
import { dateFormatter, getFullMonth } from '#/core/format';
import { openOutside } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';
import { type TextKey, translate } from '#/core/texts';
import { useListingRights } from '#/features/products/availability';
import { useIsRentalAgentType } from '#/features/session';

export function RejectedListing({ rejectedReasonCode }: { rejectedReasonCode: string }) {
  // The cast only quiets the compiler: a code that is not in the table gives undefined here. The
  // heading then ends after the colon and the explanation is left out, while the links remain.
  // With 'SP' the reason is 'spam', and its explanation is read from 'spam_msg'.
  const reason = rejections[rejectedReasonCode as RejectionCode];
  return (
    <VStack alignItems="center" py="$4" gap="$3" testID="rejected-listing">
      <RejectedListingIcon />
      <Heading variant="large" color="$grey1000" textAlign="center">
        {translate('rejected_dpv_sorry_msg').trim()}
      </Heading>
      <NoticeBox>
        <Heading fontSize={14} color="$grey1000">
          {`${translate('reason')}: ${reason ? translate(reason) : ''}`}
        </Heading>
        {reason ? (
          <Text variant="paragraph" color="$grey500">
            {translate(`${reason}_msg`)}
          </Text>
        ) : null}
        <Divider bg="$blue100" />
        <Text variant="paragraph" color="$grey500">
          {`${translate('rejected_please_contact_our')} `}
          <OutsideLink text={translate('rejected_support_team')} address={SUPPORT_TEAM} />
          {` ${translate('rejected_to_fix_the_issue')}.`}
        </Text>
      </NoticeBox>
      <Text variant="paragraph" color="$grey500" textAlign="center">
        {`${translate('rejected_for_more_info')} `}
        <OutsideLink text={translate('rejected_posting_guidelines')} address={POSTING_GUIDELINES} />.
      </Text>
    </VStack>
  );
}

/** Part of a sentence, so it has to be a text itself. */
function OutsideLink({ text, address }: { text: string; address: string }) {
  // The void drops the promise, so the press handler returns nothing to wait for.
  const open = () => void openOutside(address, ExceptionContexts.REDIRECT_TO_LINK_EXCEPTION);
  return (
    <Text role="link" color="$blue500" underline onPress={open}>
      {text}
    </Text>
  );
}

/** The title of each reason for a rejection; its explanation has the same key with "_msg". */
export const rejections = {
  SP: 'spam',
  SC: 'scam',
  MC: 'miscategorized',
  RI: 'repetitive',
  II: 'illegal_item',
  PR: 'prohibited',
  ML: 'misleading',
  IB: 'outside_of_ip_block',
  PO: 'against_posting_rules',
  CI: 'copyright_infringement',
  PN: 'property_not_available',
  IP: 'incorrect_pricing',
  PD: 'photo_deleted',
  DU: 'duplicate',
  HE: 'undefined',
  TD: 'trademark',
  FU: 'fraudster',
} as const satisfies Record<string, TextKey>;

/**
 * Derived from the table, so a code added there belongs to this type at once.
 */
export type RejectionCode = keyof typeof rejections;

/**
 * RejectedListing uses this const from further up, which works because it is read at render time,
 * after the module has been evaluated. Props come last and win over the defaults.
 */
export const NoticeBox = (props: VStackProps) => (
  <VStack
    w="$full"
    p="$4"
    gap="$2"
    bg="$blue50"
    borderWidth="$1"
    borderColor="$blue100"
    borderRadius="$md"
    {...props}
  />
);

/**
 * Does not check for an empty date itself: RenderStatusBlocker mounts it only when there is one.
 */
export function PausedListing({ lastStatusModifiedData }: { lastStatusModifiedData: string }) {
  // Read before the rental check, whose hook must stay on the left of its &&; on the right it
  // would be skipped whenever mayPause is false.
  const { mayPause } = useListingRights();
  // Cars for rent are neither paused nor activated in the app.
  const canActivate = !useIsRentalAgentType() && mayPause;
  // May be the given text itself, if that is no date.
  const day = deletionDay(lastStatusModifiedData);
  return (
    <NoticeBox testID="paused-listing">
      <Heading variant="large" color="$grey1000">
        {translate('inactive_listing')}
      </Heading>
      <Text variant="paragraph" color="$grey700">
        {translate(canActivate ? (isWeb ? 'paused_desc_1_web' : 'paused_desc_1') : 'paused_desc')}
      </Text>
      <Text variant="paragraph" color="$grey700">
        {translate('paused_desc_2')}
        <Text fontFamily="$heading" color="$grey1000">
          {day}
        </Text>
        {canActivate ? translate('paused_desc_3') : '.'}
      </Text>
    </NoticeBox>
  );
}

/** 5 March 2026, in the local time and the user's language; a text that is no date stays as it is. */
export function deletionDay(date: string) {
  const local = dateFormatter(date);
  if (!local) return date;
  // Needs year, month and day in this order: '2026-02-04' gives 2026, 2 and 4, and the month's
  // name is at index 2 - 1 = 1, February. The result reads "4 February 2026", without leading
  // zeros.
  const [year, month, day] = local.split('-').map(Number);
  return `${day} ${getFullMonth()[month! - 1]} ${year}`;
}

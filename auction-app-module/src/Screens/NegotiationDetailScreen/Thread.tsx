/*
 * Puts a negotiation on the screen: its card, the scrolling chat, a footer and two bottom sheets.
 * `describeThread` turns the facts into rows, quote and footer on each render, and `useHaggling`
 * takes that footer and holds which sheet is open and whether something is being sent. The footer
 * shows either the outcome or the buttons, whose presses go through `haggling` and open the
 * matching sheet.
 */
import { onceLaidOut } from '@sellvane/platform/lists/onceLaidOut';
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { ShieldAfterChange } from '@sellvane/platform/overlay/ShieldAfterChange';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ACCEPT, ACCEPT_BOTTOM_SHEET, COUNTER, COUNTER_OFFER_BOTTOM_SHEET } from '../../Constants/Constants';
import type { Negotiation } from '../../Records/Negotiation';
import { CustomBottomSheet } from '../../Sheets/CustomBottomSheet';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { Button } from '../../Widgets/Button';
import { useColumn } from '../../Widgets/column';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { NegotiationCard } from '../../Widgets/NegotiationCard';
import { dividerStyle } from '../../Widgets/styles';
import { ChatViewDesign } from './ChatViewDesign';
import { describeThread, type ThreadFacts } from './describeThread';
import { Outcome } from './Outcome';
import { QuoteBar } from './QuoteBar';
import { useHaggling } from './useHaggling';

interface ThreadProps {
  facts: ThreadFacts;
  acceptedStatusId: number | undefined;
  lookAgain: () => Promise<Negotiation>;
  /**
   * Puts a compact load failure at the top of the footer and is passed to `useHaggling` as well;
   * the chat stays visible.
   */
  isDeaf: boolean;
}

export function Thread({ facts, acceptedStatusId, lookAgain, isDeaf }: ThreadProps) {
  const { reach, column } = useColumn();
  const chat = useRef<ScrollView>(null);
  const { negotiation } = facts;
  // Derived afresh and never stored, so chat, price and buttons always describe the same state of
  // the negotiation.
  const { rows, quote, footer } = describeThread(facts);
  const haggling = useHaggling({ negotiation, footer, acceptedStatusId, lookAgain, isDeaf });
  // Runs for both a change of content and a change of layout: a new offer makes the chat longer,
  // while a taller footer makes its window shorter, and either would hide the newest offer. The
  // optional chain covers a callback that comes when the scroll view isn't mounted.
  const showNewest = () => onceLaidOut(() => chat.current?.scrollToEnd({ animated: false }));

  // Index keys hold because offers are only ever added at the end. The shield's value joins the
  // footer's kind and the amount: a new price turns `actions 92500` into `actions 91000`, and a
  // settlement turns it into `outcome 91000`. The sheets stay outside the footer, so an open
  // accept sheet survives such a change; its `canConfirm` is therefore read from the current
  // footer and drops as soon as accepting is no longer possible. The fee is passed on only if
  // `hasAdminFee` says so.
  return (
    <>
      <NegotiationCard negotiation={negotiation} detailPage />
      <ScrollView
        ref={chat}
        style={reach}
        contentContainerStyle={[styles.chat, column]}
        onContentSizeChange={showNewest}
        onLayout={showNewest}
      >
        {rows.map((row, index) => (
          <ChatViewDesign key={index} {...row} />
        ))}
      </ScrollView>

      <View style={styles.footer}>
        {isDeaf ? <LoadFailure isCompact /> : null}
        {quote ? <QuoteBar {...quote} /> : null}
        {footer.kind === 'outcome' ? (
          <Outcome
            message={footer.message}
            next={footer.next}
            adminFee={footer.hasAdminFee ? negotiation.admin_fee : undefined}
          />
        ) : (
          <View style={styles.actions}>
            <Button
              testID="negotiation-counter"
              isLight
              style={styles.counter}
              onPress={() => haggling.onActionsPress(COUNTER)}
            >
              {translate('Negotaitions.Counter')}
            </Button>
            <Button
              testID="negotiation-accept"
              backgroundColor={Colors.greenColor}
              style={styles.accept}
              disabled={!footer.canAccept}
              onPress={() => haggling.onActionsPress(ACCEPT)}
            >
              {translate('Negotaitions.Accept')}
            </Button>
          </View>
        )}
        {/* A new price, or the end, puts other things in the place of these buttons. */}
        <ShieldAfterChange of={`${footer.kind} ${quote?.amount}`} />
      </View>

      <CustomBottomSheet
        type={ACCEPT_BOTTOM_SHEET}
        open={haggling.openSheet === ACCEPT}
        onClose={haggling.closeSheet}
        mainHeading={translate('Accept Offer')}
        description={translate('Are you sure you want to accept this offer?')}
        price={haggling.askedPrice}
        canConfirm={footer.kind === 'actions' && footer.canAccept}
        isSending={haggling.isSending}
        onConfirm={haggling.accept}
      />
      <CustomBottomSheet
        type={COUNTER_OFFER_BOTTOM_SHEET}
        open={haggling.openSheet === COUNTER}
        onClose={haggling.closeSheet}
        highestOffer={haggling.highestOffer}
        negotiationJump={negotiation.negotiation_jump}
        askedPrice={haggling.revisedPrice}
        sellerExpectation={negotiation.initial_seller_expectation}
        isSending={haggling.isSending}
        onCounter={haggling.counter}
      />
    </>
  );
}

/**
 * `dividerStyle` is spread first, so the gap and padding written here win over any it has. The
 * flex values 1 and 2 give the accept button twice the width of the counter button.
 */
const styles = StyleSheet.create({
  chat: { gap: MetricsSizes.regular, padding: MetricsSizes.large },
  footer: { ...dividerStyle, gap: MetricsSizes.regular, padding: MetricsSizes.large },
  actions: { flexDirection: 'row', gap: MetricsSizes.regular },
  counter: { flex: 1 },
  accept: { flex: 2 },
});

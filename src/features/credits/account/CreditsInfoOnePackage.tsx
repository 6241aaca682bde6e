/*
 * Shows the one balance of a package as a pressable header, with used of total and a bar, that
 * unfolds into the use by product. The header and the unfolded list come from the same credits but
 * by separate calculations: the totals are read as sent, the list is merged and sorted. Whether
 * the list is open is local state, so it starts closed on each mount. The consumption entry stands
 * below for all agents, the calculator entry for sales agents alone.
 */
import { directed } from '@sellvane/platform/mirror/directed';
import { useState } from 'react';
import { Icon } from '#/components/Icon';
import { Box, HStack, Image, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { trackAccountEvent } from '#/core/analytics';
import { IMAGES } from '#/core/images';
import { translate } from '#/core/texts';
import { AGENT_ACCOUNT_TYPE, OverallCreditMapping } from '#/core/vocabulary';
import { useIsLargeLayout } from '#/core/windowSize';
import { useAgentType, usePackageInfo } from '#/features/session';
import { balanceOf, calculateCreditsBreakdown, usePackageRenewDateText } from '../figures';
import { UsageBar, UsedOfTotal } from '../UsedOfTotal';
import { CreditsCalculatorTab } from './CreditsCalculatorTab';
import { CreditsCard } from './CreditsCard';
import { CreditsConsumptionTab } from './CreditsConsumptionTab';
import { ProductsUsage } from './ProductsUsage';

export function CreditsInfoOnePackage() {
  const isLarge = useIsLargeLayout();
  const renewal = usePackageRenewDateText();
  const agentType = useAgentType();
  const { credits } = usePackageInfo();
  const [isOpen, setOpen] = useState(false);

  // These totals are not summed from the breakdown, so the header can show use while the list
  // below has no rows.
  const { used, total } = balanceOf(credits);
  // The agent type decides under which slug price increases are counted: for a sales agent, 100
  // for renewals and 40 for price increases come out as one row of 140. An empty breakdown
  // disables the header, hides its arrow and keeps the list away, even if it was open before the
  // credits changed.
  const { usedCreditBreakdown, isEmptyBreakdown } = calculateCreditsBreakdown(credits, agentType);

  // Runs on opening and on closing alike, so the event counts presses, not openings.
  const toggle = () => {
    trackAccountEvent('EVENT_NAME_CREDITS_USAGE');
    setOpen(!isOpen);
  };

  return (
    <CreditsCard heading="credits_usage" renewal={renewal}>
      <Box borderWidth="$1" borderColor="$grey100" borderRadius="$md" overflow="hidden">
        <PressableWithEffect
          testID="credits-expand"
          minH={50}
          p="$4"
          pressedBgColor="$grey50"
          // The frame would cut the ring of the focus off.
          style={{ outlineOffset: -2 }}
          isDisabled={isEmptyBreakdown}
          aria-expanded={isOpen}
          onPress={toggle}
        >
          <VStack testID="account-info-box-overall" gap="$3">
            <HStack alignItems="center" gap="$2">
              <Image source={IMAGES.COIN_ICON} w={20} h={20} />
              <UsedOfTotal used={used} total={total} unit={directed(translate('credits'), undefined)} />
              {isEmptyBreakdown ? null : (
                <Icon name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} size="lg" ms="auto" />
              )}
            </HStack>
            <UsageBar
              label={translate('credits_usage')}
              used={used}
              total={total}
              color={OverallCreditMapping.color}
            />
          </VStack>
        </PressableWithEffect>
        {isOpen && !isEmptyBreakdown ? <ProductsUsage products={usedCreditBreakdown} /> : null}
      </Box>
      <Box flexDirection={isLarge ? 'row' : 'column'} gap={isLarge ? '$3' : '$0'} mb={isLarge ? 0 : -8}>
        <CreditsConsumptionTab />
        {agentType === AGENT_ACCOUNT_TYPE.SALES ? <CreditsCalculatorTab /> : null}
      </Box>
    </CreditsCard>
  );
}

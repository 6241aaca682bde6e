import { Tabs, TabsTab, TabsTabList, Text } from '#/components/kit';
import { translate } from '#/core/texts';
import type { SignatureType } from '#/features/auctionAccount';

interface TabBarProps {
  active: SignatureType;
  onChangeTab: (tab: SignatureType) => void;
}

/** The two ways to sign. */
export function TabBar({ active, onChangeTab }: TabBarProps) {
  return (
    <Tabs value={active} onValueChange={tab => onChangeTab(tab as SignatureType)}>
      <TabsTabList w="$full" rounded="$none">
        {(['draw', 'type'] as const).map(tab => (
          <TabsTab
            key={tab}
            value={tab}
            testID={`signature_modal_${tab}`}
            flex={1}
            minH={48}
            justifyContent="center"
            bg="transparent"
            borderRadius="$none"
            borderBottomWidth={2}
            borderColor={tab === active ? '$blue500' : '$grey200'}
          >
            <Text fontFamily="$heading" color={tab === active ? 'black' : '$grey400'}>
              {translate(`auction_agreement_screen.${tab}`)}
            </Text>
          </TabsTab>
        ))}
      </TabsTabList>
    </Tabs>
  );
}

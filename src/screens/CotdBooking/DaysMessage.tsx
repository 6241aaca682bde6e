import { BulletLine } from '#/components/BulletLine';
import { Text, VStack } from '#/components/kit';
import { dateLong } from '#/core/format';

interface DaysMessageProps {
  before?: string;
  days: string[];
  after: string[];
}

const line = { fontSize: 14, lineHeight: 22, color: '$grey800' } as const;

/** A dialog's text around a list of days. */
export function DaysMessage({ before, days, after }: DaysMessageProps) {
  return (
    <VStack w="$full" gap="$2">
      {before ? <Text {...line}>{before}</Text> : null}
      <VStack>
        {days.map(day => (
          <BulletLine key={day} {...line} fontFamily="$heading" color="$grey1000">
            {dateLong(day)}
          </BulletLine>
        ))}
      </VStack>
      {after.map(text => (
        <Text key={text} {...line}>
          {text}
        </Text>
      ))}
    </VStack>
  );
}

/*
 * Draws an AutomaticLine with a translated lead-in before `desc`, which the caller words.
 */
import { useFormatMessage } from '#/core/texts';
import { AutomaticLine } from './AutomaticLine';

export function AutoAppliesDesc({ desc }: { desc: string }) {
  const formatMessage = useFormatMessage();
  return <AutomaticLine text={formatMessage('auto_applies_vas_on')} when={desc} />;
}

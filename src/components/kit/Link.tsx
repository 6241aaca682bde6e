import { Text as PlainText } from 'react-native';
import { openOutside } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';
import * as records from './records';
import { styled } from './styled';
import { styledPressable, type StyledPressableProps } from './styledPressable';

const Area = styledPressable([records.Link], { isWhole: true }, { role: 'link' });

const isBrowser = typeof document !== 'undefined';

export interface LinkProps extends StyledPressableProps {
  /** An address outside the app. */
  href: string;
}

export function Link({ href, ...props }: LinkProps) {
  // A browser follows its own links, and can show, copy and open them elsewhere.
  const target = isBrowser
    ? { href: props.isDisabled ? undefined : href, hrefAttrs: { target: '_blank', rel: 'noopener' } }
    : { onPress: () => openOutside(href, ExceptionContexts.REDIRECT_TO_LINK_EXCEPTION) };
  return <Area {...target} {...props} />;
}

export const LinkText = styled(PlainText, [records.Text, records.LinkText], { part: '_text' });

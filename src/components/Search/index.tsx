import { toLatinDigits } from '@sellvane/platform/mirror/directed';
import { useState } from 'react';
import { Icon } from '#/components/Icon';
import { Button, Input, InputField, type InputProps, InputSlot } from '#/components/kit';
import { translate } from '#/core/texts';
import { useThrottle } from './useThrottle';

const CHANGE_WINDOW = 500;

interface SearchProps {
  /** While typing as typed, on submission without the blanks around it. */
  onChange: (text: string) => void;
  /** What is searched for, where others may end the search: the field is emptied with it. */
  searched?: string;
  placeholder?: string;
  m?: InputProps['m'];
  /** Reports while the user types, not only on submission. */
  isChangeOnType?: boolean;
}

export function Search({ onChange, searched, placeholder, m = '$4', isChangeOnType = false }: SearchProps) {
  const [text, setText] = useState('');
  const [lastSearched, setLastSearched] = useState(searched);
  if (searched !== lastSearched) {
    setLastSearched(searched);
    if (!searched) setText('');
  }
  // What is searched writes its numbers in Latin digits.
  const tell = (typed: string) => onChange(toLatinDigits(typed));
  const typing = useThrottle(tell, CHANGE_WINDOW);

  const report = (final: string) => {
    typing.cancel();
    tell(final);
  };

  return (
    <Input bg="$grey50" borderWidth="$0" borderRadius="$md" m={m}>
      <InputSlot ps="$3">
        <Icon name="search" size="sm" color="grey400" />
      </InputSlot>
      <InputField
        testID="header-search"
        accessibilityLabel={placeholder || translate('search')}
        placeholder={placeholder}
        placeholderTextColor="$textDark600"
        fontSize={14}
        fontFamily="$body"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        submitBehavior="blurAndSubmit"
        value={text}
        onChangeText={typed => {
          setText(typed);
          if (isChangeOnType) typing.pass(typed);
        }}
        onSubmitEditing={() => report(text.trim())}
      />
      {text.trim() ? (
        <InputSlot pe="$3">
          <Button
            testID="header-search-close"
            accessibilityLabel={translate('close')}
            borderRadius="$full"
            size="xs"
            variant="link"
            hitSlop={8}
            onPress={() => {
              setText('');
              report('');
            }}
          >
            <Icon name="close" size="sm" color="textDark600" />
          </Button>
        </InputSlot>
      ) : null}
    </Input>
  );
}

import { NavigationContext } from '@react-navigation/native';
import { toLatinDigits } from '@sellvane/platform/mirror/directed';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { Icon } from '#/components/Icon';
import { Button, Input, InputField, type InputProps, InputSlot } from '#/components/kit';
import { translate } from '#/core/texts';
import { useThrottle } from './useThrottle';

const CHANGE_WINDOW = 500;

interface SearchProps {
  /** While typing as typed, on submission without the blanks around it. */
  onChange: (text: string) => void;
  /** What the list below shows, where more than this field decides on it. A new record ends what was typed and not sent. */
  shown?: { searchText: string };
  placeholder?: string;
  m?: InputProps['m'];
  /** Reports while the user types, not only on submission. */
  isChangeOnType?: boolean;
}

export function Search({ onChange, shown, placeholder, m = '$4', isChangeOnType = false }: SearchProps) {
  const [text, setText] = useState('');
  const showSearched = () => {
    // What was sent stays as it was typed, in Arabic digits too.
    if (shown && toLatinDigits(text.trim()) !== shown.searchText) setText(shown.searchText);
  };
  const [lastShown, setLastShown] = useState(shown);
  if (shown !== lastShown) {
    setLastShown(shown);
    showSearched();
  }
  const navigation = use(NavigationContext);
  const leave = useEffectEvent(showSearched);
  useEffect(() => navigation?.addListener('blur', () => leave()), [navigation]);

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
        // A busy phone has not taken the last letters in yet: `text` lacks them.
        onSubmitEditing={({ nativeEvent }) => report(nativeEvent.text.trim())}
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

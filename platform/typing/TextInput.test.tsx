import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { caretAfter } from './caretAfter';
import { TextInput } from './TextInput';

jest.unmock('react-native/Libraries/Components/TextInput/TextInput');

type Order = [changes: number, text: string | null, start: number, end: number];

const { Commands } = jest.requireActual<{
  Commands: { setTextAndSelection: (field: object, ...order: Order) => void };
}>('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent');

/** A field as Android keeps it: in a new text the caret stands as far along as it stood in the old one. */
class AndroidField {
  private caret: number;
  private changes = 0;

  constructor(
    private text: string,
    before: string,
  ) {
    this.caret = text.indexOf(before);
    jest.spyOn(Commands, 'setTextAndSelection').mockImplementation((_, ...order) => this.obey(...order));
  }

  private obey(changes: number, text: string | null, start: number, end: number) {
    if (changes < this.changes) return;
    if (text !== null) {
      this.caret = Math.floor((this.caret * text.length) / this.text.length);
      this.text = text;
    }
    if (start >= 0) this.caret = end;
  }

  async type(keys: string) {
    for (const key of keys) {
      this.text = this.text.slice(0, this.caret) + key + this.text.slice(this.caret);
      this.caret += 1;
      this.changes += 1;
      const selection = { start: this.caret, end: this.caret };
      const nativeEvent = { text: this.text, eventCount: this.changes, selection };
      await fireEvent(screen.getByTestId('amount'), 'change', { nativeEvent });
    }
    return this.text;
  }
}

function Amount() {
  const [amount, setAmount] = useState(999_000);
  return (
    <TextInput
      testID="amount"
      value={amount.toLocaleString('en')}
      onChangeText={text => setAmount(Number(text.replace(/\D/g, '')))}
    />
  );
}

test('digits that are typed into the middle of an amount stay together on Android', async () => {
  await render(<Amount />);
  await fireEvent(screen.getByTestId('amount'), 'focus', { nativeEvent: {} });
  expect(await new AndroidField('999,000', ',').type('12')).toBe('99,912,000');
});

test.each([
  ['AED 90,|00', 'AED 9,000', 'AED 9,0|00'],
  ['AED 9991|,000', 'AED 9,991,000', 'AED 9,991|,000'],
  ['AED 90|500', 'AED 90,500', 'AED 90|,500'],
  ['AED 0|90,500', 'AED 90,500', 'AED |90,500'],
  ['AED |0,500', 'AED 500', 'AED |500'],
  ['AED 9x|0,500', 'AED 90,500', 'AED 9|0,500'],
  ['5٩|34', '5934', '59|34'],
  ['12|', '12/', '12/|'],
  ['x|', '', '|'],
])('the caret of "%s" goes on in "%s"', (typed, rewritten, expected) => {
  const place = caretAfter({ text: typed.replace('|', ''), caret: typed.indexOf('|') }, rewritten);
  expect(`${rewritten.slice(0, place)}|${rewritten.slice(place)}`).toBe(expected);
});

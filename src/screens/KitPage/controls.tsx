/*
 * Draws the kit's single controls, such as buttons, inputs, checkboxes and sliders, by mapping
 * lists of variants, actions and sizes to elements. Two kinds of control sit side by side:
 * uncontrolled ones get a default value and look after themselves, while Radios and Switches hold
 * their value in state and pass a setter back. Where a list mixes sizes with a disabled entry,
 * `lookOf` turns the entry into props. The exports work without props, as KitPage renders them
 * bare.
 */
import { type ComponentProps, useState } from 'react';
import { Checkbox as AppCheckbox } from '#/components/Checkbox';
import { Icon } from '#/components/Icon';
import {
  Box,
  Button,
  ButtonIcon,
  ButtonSpinner,
  ButtonText,
  Checkbox,
  CheckboxIcon,
  CheckboxIndicator,
  CheckboxLabel,
  Fab,
  FabIcon,
  FabLabel,
  FormControl,
  FormControlError,
  FormControlErrorIcon,
  FormControlErrorText,
  FormControlHelper,
  FormControlHelperText,
  FormControlLabel,
  FormControlLabelText,
  Input,
  InputField,
  InputSlot,
  Radio,
  RadioGroup,
  RadioIcon,
  RadioIndicator,
  RadioLabel,
  Slider,
  SliderFilledTrack,
  SliderThumb,
  SliderTrack,
  Switch,
} from '#/components/kit';
import { Sample } from './Sample';
import { words } from './words';

/**
 * `as const` keeps the literal types in these three lists; as plain string arrays, their items
 * would not fit props that accept only certain names.
 */
const actions = ['primary', 'secondary', 'positive', 'negative'] as const;
const variants = ['solid', 'outline', 'link'] as const;
const sizes = ['xs', 'sm', 'md', 'lg', 'xl'] as const;

/**
 * Three variants by four actions give twelve buttons, one row per variant. The size and disabled
 * rows then vary one thing at a time and leave `action` at the kit's default.
 */
export function Buttons() {
  return (
    <>
      {variants.map(variant => (
        <Sample key={variant} name={variant}>
          {actions.map(action => (
            <Button key={action} variant={variant} action={action}>
              <ButtonText>{words.apply}</ButtonText>
            </Button>
          ))}
        </Sample>
      ))}
      <Sample name="xs … xl">
        {sizes.map(size => (
          <Button key={size} size={size}>
            <ButtonIcon name="check" />
            <ButtonText ms="$1">{words.apply}</ButtonText>
          </Button>
        ))}
      </Sample>
      <Sample name="isDisabled">
        {variants.map(variant => (
          <Button key={variant} variant={variant} isDisabled>
            <ButtonText>{words.apply}</ButtonText>
          </Button>
        ))}
        <Button isDisabled>
          <ButtonSpinner />
        </Button>
      </Sample>
    </>
  );
}

/**
 * The first button has a visible label. The other two show just an icon, so `accessibilityLabel`
 * gives a screen reader something to announce.
 */
export function Fabs() {
  return (
    <Box h={160} bg="$grey50">
      <Fab>
        <FabIcon name="call" />
        <FabLabel ms="$2">{words.apply}</FabLabel>
      </Fab>
      <Fab placement="top left" size="sm" accessibilityLabel={words.apply}>
        <FabIcon name="add" />
      </Fab>
      <Fab placement="top center" size="lg" isDisabled accessibilityLabel={words.apply}>
        <FabIcon name="add" />
      </Fab>
    </Box>
  );
}

/**
 * The invalid look comes from the `isInvalid` flag alone; the text 'dealer@' is not checked.
 * Fields use `defaultValue`, so they can be typed in without any state here, and those without a
 * placeholder carry an `accessibilityLabel` instead.
 */
export function Inputs() {
  return (
    <>
      {(['outline', 'underlined', 'rounded'] as const).map(variant => (
        <Sample key={variant} name={variant}>
          <Input variant={variant} w={250}>
            <InputField placeholder={words.field} />
          </Input>
          <Input variant={variant} w={250} isInvalid>
            <InputField accessibilityLabel={words.field} defaultValue="dealer@" />
          </Input>
        </Sample>
      ))}
      <Sample name="sm … xl">
        {(['sm', 'md', 'lg', 'xl'] as const).map(size => (
          <Input key={size} size={size} w={160}>
            <InputSlot ps="$3">
              <Icon name="search" />
            </InputSlot>
            <InputField placeholder={words.field} />
          </Input>
        ))}
      </Sample>
      <Sample name="isDisabled">
        <Input w={250} isDisabled>
          <InputField accessibilityLabel={words.field} defaultValue="dealer@sandbox.example" />
        </Input>
      </Sample>
    </>
  );
}

/**
 * Helper and error are passed in both the valid and the invalid copy, so which of them is visible
 * is up to FormControl.
 */
export function FormControls() {
  return (
    <>
      {[false, true].map(isInvalid => (
        <FormControl key={String(isInvalid)} isRequired isInvalid={isInvalid}>
          <FormControlLabel>
            <FormControlLabelText>{words.field}</FormControlLabelText>
          </FormControlLabel>
          <Input>
            <InputField placeholder="name@example.com" />
          </Input>
          <FormControlHelper>
            <FormControlHelperText>{words.hint}</FormControlHelperText>
          </FormControlHelper>
          <FormControlError>
            <FormControlErrorIcon name="error-outline" />
            <FormControlErrorText>{words.error}</FormControlErrorText>
          </FormControlError>
        </FormControl>
      ))}
    </>
  );
}

/**
 * Turns a list entry into props: 'sm' gives { size: 'sm' }, and 'isDisabled' gives { isDisabled:
 * true } with no size, so the disabled sample falls back to the default size. `Size` is inferred
 * from the caller's list, which lets Radios pass 'lg' while Sliders, with no such entry, stays
 * within its own sizes.
 */
const lookOf = <Size extends string>(name: Size | 'isDisabled') =>
  name === 'isDisabled' ? { isDisabled: true } : { size: name };

/**
 * Passes its props straight through, so the caller decides size and state. The children written
 * here win over a `children` prop. It sits at module level so that its identity is stable; defined
 * inside a component, it would remount on each render and lose its tick.
 */
const Remember = (props: ComponentProps<typeof Checkbox>) => (
  <Checkbox {...props}>
    <CheckboxIndicator me="$2">
      <CheckboxIcon />
    </CheckboxIndicator>
    <CheckboxLabel>{words.remember}</CheckboxLabel>
  </Checkbox>
);

/**
 * `defaultIsChecked` only sets the start and leaves the box free to change, whereas `isChecked`
 * fixes it, which suits the disabled sample. AppCheckbox is the app's own component, renamed on
 * import because the kit exports a Checkbox too.
 */
export function Checkboxes() {
  return (
    <>
      {(['sm', 'md', 'lg'] as const).map(size => (
        <Sample key={size} name={size}>
          <Remember size={size} />
          <Remember size={size} defaultIsChecked />
        </Sample>
      ))}
      <Sample name="isInvalid, isDisabled">
        <Remember isInvalid />
        <Remember isDisabled isChecked />
        <AppCheckbox accessibilityLabel={words.remember} defaultIsChecked />
      </Sample>
    </>
  );
}

/**
 * Each name is at once the radio's value, its label and, through `lookOf`, its look. The starting
 * 'sm' must therefore be one of the listed names.
 */
export function Radios() {
  const [chosen, setChosen] = useState('sm');
  return (
    <RadioGroup value={chosen} onChange={setChosen} gap="$3">
      {(['sm', 'md', 'lg', 'isDisabled'] as const).map(name => (
        <Radio key={name} value={name} {...lookOf(name)}>
          <RadioIndicator me="$2">
            <RadioIcon />
          </RadioIndicator>
          <RadioLabel>{name}</RadioLabel>
        </Radio>
      ))}
    </RadioGroup>
  );
}

/**
 * The first three share `isOn`, so flipping one flips the others. The second passes no size and
 * shows the default in the md place. The last is fixed on and has no handler, as it is disabled.
 */
export function Switches() {
  const [isOn, setOn] = useState(true);
  return (
    <Sample name="sm, md, lg, isDisabled">
      <Switch size="sm" value={isOn} onToggle={setOn} accessibilityLabel={words.remember} />
      <Switch value={isOn} onToggle={setOn} accessibilityLabel={words.remember} />
      <Switch size="lg" value={isOn} onToggle={setOn} accessibilityLabel={words.remember} />
      <Switch value isDisabled accessibilityLabel={words.remember} />
    </Sample>
  );
}

/**
 * Uncontrolled, starting at 30, so the thumb can move without state here. The name also labels the
 * slider for screen readers.
 */
export function Sliders() {
  return (['sm', 'md', 'isDisabled'] as const).map(name => (
    <Sample key={name} name={name}>
      <Slider {...lookOf(name)} w={280} defaultValue={30} accessibilityLabel={name}>
        <SliderTrack>
          <SliderFilledTrack />
        </SliderTrack>
        <SliderThumb />
      </Slider>
    </Sample>
  ));
}

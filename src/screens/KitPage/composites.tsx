/*
 * Draws the kit's multi-part components, from avatars to popovers, filled with fixed sample
 * content. The exported functions need no props, because KitPage renders them bare, each under its
 * export name as a heading. Labels come from `words` and from the `names` and `makes` lists, which
 * several sections share, so a change to a list shows up in more than one place. Selects and
 * RangeSliders keep the picked values in state and hand them back to the kit, while AlertDialogs
 * and Actionsheets keep just an open flag. Those last two are not exported and reach the page only
 * through Floating.
 */
import { useState } from 'react';
import {
  Accordion,
  AccordionContent,
  AccordionContentText,
  AccordionHeader,
  AccordionIcon,
  AccordionItem,
  AccordionTitleText,
  AccordionTrigger,
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetDragIndicator,
  ActionsheetIcon,
  ActionsheetIndicatorWrapper,
  ActionsheetItem,
  ActionsheetItemText,
  ActionsheetScrollView,
  ActionsheetSectionHeaderText,
  AlertDialog,
  AlertDialogBackdrop,
  AlertDialogBody,
  AlertDialogCloseButton,
  AlertDialogContent,
  AlertDialogFooter,
  AlertDialogHeader,
  Avatar,
  AvatarBadge,
  AvatarFallbackText,
  AvatarGroup,
  AvatarImage,
  Button,
  ButtonGroup,
  ButtonText,
  Card,
  FormControl,
  FormControlError,
  FormControlErrorText,
  FormControlLabel,
  FormControlLabelText,
  Heading,
  HStack,
  Icon,
  Link,
  LinkText,
  Popover,
  PopoverArrow,
  PopoverBackdrop,
  PopoverBody,
  PopoverCloseButton,
  PopoverContent,
  PopoverFooter,
  PopoverHeader,
  RangeSlider,
  Select,
  Tabs as TabSet,
  TabsTab,
  TabsTabList,
  TabsTabPanel,
  TabsTabPanels,
  TabsTabTitle,
  Text,
  Textarea,
  TextareaInput,
  Toast,
  ToastDescription,
  ToastTitle,
  Tooltip,
  TooltipContent,
  TooltipText,
  VStack,
} from '#/components/kit';
import { Sample } from './Sample';
import { say, words } from './words';

/**
 * The entries double as React keys, so they must differ from one another. Position matters too:
 * Avatars picks a colour by index, and Accordions disables the entry at index 2.
 */
const names = [say('Mariam Al Falasi', 'مريم الفلاسي'), say('Omar Haddad', 'عمر حداد'), say('Lina', 'لينا')];
/**
 * The value is the label in lower case, so 'BMW' becomes { value: 'bmw', label: 'BMW' }. Selects
 * starts with 'kia' and Actionsheets disables 'bmw', so those literals have to stay in step with
 * this rule.
 */
const makes = [
  'Audi',
  'BMW',
  'Chevrolet',
  'Ford',
  'Honda',
  'Hyundai',
  'Kia',
  'Lexus',
  'Nissan',
  'Toyota',
].map(label => ({ value: label.toLowerCase(), label }));
/**
 * An inline SVG, so the avatar picture needs no network or asset file. The colour's # is written
 * as %23 because a bare # would start the URI's fragment and cut the image short.
 */
const picture = {
  uri: 'data:image/svg+xml,%3Csvg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"%3E%3Crect width="1" height="1" fill="%233A88EF"/%3E%3C/svg%3E',
};

/**
 * The `!` after an indexed name only satisfies the type checker; it adds no check at run time, so
 * `names` must keep at least two entries. In the group, colours are matched by position: the third
 * name gets '$orange600', and a fourth would get undefined as its `bg`.
 */
export function Avatars() {
  return (
    <>
      <Sample name="xs … 2xl">
        {(['xs', 'sm', 'md', 'lg', 'xl', '2xl'] as const).map(size => (
          <Avatar key={size} size={size}>
            <AvatarFallbackText>{names[0]!}</AvatarFallbackText>
            <AvatarBadge />
          </Avatar>
        ))}
      </Sample>
      <Sample name="AvatarImage, AvatarGroup">
        <Avatar>
          <AvatarFallbackText>{names[1]!}</AvatarFallbackText>
          <AvatarImage source={picture} />
        </Avatar>
        <AvatarGroup>
          {names.map((name, place) => (
            <Avatar key={name} bg={(['$blue600', '$teal600', '$orange600'] as const)[place]}>
              <AvatarFallbackText>{name}</AvatarFallbackText>
            </Avatar>
          ))}
        </AvatarGroup>
      </Sample>
    </>
  );
}

/**
 * Returns an array instead of a single element, which React accepts as long as the items carry
 * keys; here the variant is the key.
 */
export function Cards() {
  return (['elevated', 'outline', 'ghost', 'filled'] as const).map(variant => (
    <Card key={variant} variant={variant}>
      <Heading size="sm">{words.car}</Heading>
      <Text>{words.long}</Text>
    </Card>
  ));
}

/**
 * Item values are the list positions as strings, so `defaultValue` ['0'] names the first item in
 * both variants. It only sets the starting state, leaving later opening and closing to the kit.
 * The item at place 2 is disabled. The variant is part of the test ID, giving 'accordion-filled-0'
 * and 'accordion-unfilled-0', since the same places occur in both accordions.
 */
export function Accordions() {
  return (['filled', 'unfilled'] as const).map(variant => (
    <Accordion key={variant} variant={variant} defaultValue={['0']}>
      {names.map((name, place) => (
        <AccordionItem key={name} value={String(place)} isDisabled={place === 2}>
          <AccordionHeader>
            <AccordionTrigger testID={`accordion-${variant}-${place}`}>
              <AccordionTitleText>{name}</AccordionTitleText>
              <AccordionIcon />
            </AccordionTrigger>
          </AccordionHeader>
          <AccordionContent>
            <AccordionContentText>{words.long}</AccordionContentText>
          </AccordionContent>
        </AccordionItem>
      ))}
    </Accordion>
  ));
}

/**
 * The kit component is imported as TabSet because this export takes the name Tabs, which is also
 * the section's heading. The displayed words serve as tab values, so a tab and its panel are
 * paired by equal text and the three words must differ. The `words.car` tab is disabled and has no
 * panel, which is why there are three tabs but two panels; enabling it would call for a third
 * panel.
 */
export function Tabs() {
  return (
    <TabSet defaultValue={words.apply}>
      <TabsTabList>
        {[words.apply, words.cancel, words.car].map(word => (
          <TabsTab key={word} value={word} isDisabled={word === words.car}>
            <TabsTabTitle>{word}</TabsTabTitle>
          </TabsTab>
        ))}
      </TabsTabList>
      <TabsTabPanels>
        {[words.apply, words.cancel].map(word => (
          <TabsTabPanel key={word} value={word} p="$4">
            <Text>{`${word}: ${words.long}`}</Text>
          </TabsTabPanel>
        ))}
      </TabsTabPanels>
    </TabSet>
  );
}

/**
 * The same form is drawn once valid and once invalid. The error text is passed in both cases and
 * nothing here branches on `isInvalid`, so showing or hiding it is left to FormControl.
 */
export function TextareasAndLinks() {
  return (
    <>
      {[false, true].map(isInvalid => (
        <FormControl key={String(isInvalid)} isInvalid={isInvalid}>
          <FormControlLabel>
            <FormControlLabelText>{words.hint}</FormControlLabelText>
          </FormControlLabel>
          <Textarea>
            <TextareaInput placeholder={words.field} />
          </Textarea>
          <FormControlError>
            <FormControlErrorText>{words.error}</FormControlErrorText>
          </FormControlError>
        </FormControl>
      ))}
      <Sample name="Link, isDisabled">
        <Link href="https://example.com/">
          <LinkText>{words.hint}</LinkText>
        </Link>
        <Link href="https://example.com/" isDisabled>
          <LinkText>{words.hint}</LinkText>
        </Link>
      </Sample>
    </>
  );
}

/**
 * The same pair of buttons is drawn detached and then attached, so `isAttached` is the one
 * difference to compare. A boolean is not a valid React key type, hence String(isAttached).
 */
export function ButtonGroups() {
  return (
    <>
      {[false, true].map(isAttached => (
        <ButtonGroup key={String(isAttached)} size="sm" isAttached={isAttached}>
          {[words.apply, words.cancel].map(word => (
            <Button key={word} variant="outline">
              <ButtonText>{word}</ButtonText>
            </Button>
          ))}
        </ButtonGroup>
      ))}
    </>
  );
}

/**
 * Draws the toasts in place, as ordinary children of a row, without going through a call that
 * shows them. Three variants by three actions give nine, one row per variant.
 */
export function Toasts() {
  return (['solid', 'outline', 'accent'] as const).map(variant => (
    <HStack key={variant} flexWrap="wrap">
      {(['attention', 'success', 'error'] as const).map(action => (
        <Toast key={action} variant={variant} action={action} maxWidth={280}>
          <Icon name="info" me="$3" />
          <VStack flex={1}>
            <ToastTitle>{words.car}</ToastTitle>
            <ToastDescription>{words.long}</ToastDescription>
          </VStack>
        </Toast>
      ))}
    </HStack>
  ));
}

/**
 * The three variants share `chosen`, so picking a make in one of them changes the other two as
 * well. The fourth select works on a list and keeps its own state, and the last shows the disabled
 * look with no options.
 */
export function Selects() {
  const [chosen, setChosen] = useState<string>();
  // An array here, against a single string for `chosen`: the same `selected` prop takes both
  // shapes. The starting value must be one of the `makes` values, in lower case.
  const [several, setSeveral] = useState<readonly string[]>(['kia']);
  // Adds a value that is absent and removes one that is present, so no value appears twice. From
  // ['kia'], 'bmw' gives ['kia', 'bmw'], and then 'kia' gives ['bmw']. It builds a new array each
  // time, because React skips the update when it is handed the same array again.
  const toggle = (value: string) =>
    setSeveral(several.includes(value) ? several.filter(each => each !== value) : [...several, value]);
  return (
    <>
      {(['outline', 'underlined', 'rounded'] as const).map(variant => (
        <Select
          key={variant}
          variant={variant}
          testID={`select-${variant}`}
          placeholder={words.car}
          options={makes}
          selected={chosen}
          onSelect={setChosen}
        />
      ))}
      <Select testID="select-several" options={makes} selected={several} onSelect={toggle} />
      <Select isDisabled placeholder={words.car} options={[]} onSelect={setChosen} />
    </>
  );
}

/**
 * The section label is built from the state, so it starts as '2012 … 2020' and follows the thumbs
 * as `onChange` delivers a new pair. The pair is ordered from and to, and `labels` must keep that
 * same order.
 */
export function RangeSliders() {
  const [years, setYears] = useState<readonly [number, number]>([2012, 2020]);
  return (
    <Sample name={years.join(' … ')}>
      <RangeSlider
        w={280}
        testID="range-slider"
        labels={[say('From year', 'من سنة'), say('To year', 'إلى سنة')]}
        minValue={2000}
        maxValue={2026}
        value={years}
        onChange={setYears}
      />
    </Sample>
  );
}

/**
 * `close` serves both the dialog's own `onClose` and the two footer buttons, so cancel and apply
 * end the same way. The header's close button has no handler here and relies on the dialog around
 * it.
 */
function AlertDialogs() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Button variant="outline" testID="open-alert-dialog" onPress={() => setOpen(true)}>
        <ButtonText>alert dialog</ButtonText>
      </Button>
      <AlertDialog isOpen={isOpen} accessibilityLabel={words.car} onClose={close}>
        <AlertDialogBackdrop />
        <AlertDialogContent>
          <AlertDialogHeader>
            <Heading size="md">{words.car}</Heading>
            <AlertDialogCloseButton accessibilityLabel={words.cancel}>
              <Icon name="close" size="lg" />
            </AlertDialogCloseButton>
          </AlertDialogHeader>
          <AlertDialogBody>
            <Text>{words.long}</Text>
          </AlertDialogBody>
          <AlertDialogFooter gap="$3">
            <Button variant="outline" action="secondary" onPress={close}>
              <ButtonText>{words.cancel}</ButtonText>
            </Button>
            <Button onPress={close}>
              <ButtonText>{words.apply}</ButtonText>
            </Button>
          </AlertDialogFooter>
        </AlertDialogContent>
      </AlertDialog>
    </>
  );
}

/**
 * Lists the first four makes: Audi, BMW, Chevrolet and Ford. BMW is disabled, found by its
 * lower-case value; pressing another item just closes the sheet, and the choice is not kept.
 */
function Actionsheets() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Button variant="outline" testID="open-actionsheet" onPress={() => setOpen(true)}>
        <ButtonText>action sheet</ButtonText>
      </Button>
      <Actionsheet isOpen={isOpen} accessibilityLabel={words.car} onClose={close}>
        <ActionsheetBackdrop />
        <ActionsheetContent>
          <ActionsheetIndicatorWrapper>
            <ActionsheetDragIndicator testID="actionsheet-handle" />
          </ActionsheetIndicatorWrapper>
          <ActionsheetScrollView>
            <ActionsheetSectionHeaderText>{words.car}</ActionsheetSectionHeaderText>
            {makes.slice(0, 4).map(({ label, value }) => (
              <ActionsheetItem key={value} onPress={close} isDisabled={value === 'bmw'}>
                <ActionsheetIcon name="directions-car" />
                <ActionsheetItemText>{label}</ActionsheetItemText>
              </ActionsheetItem>
            ))}
          </ActionsheetScrollView>
        </ActionsheetContent>
      </Actionsheet>
    </>
  );
}

/**
 * Gathers the openers in one wrapping row. Popover and Tooltip hold no state here: they hand
 * `props` to the `trigger` function, and those must be spread onto the button, or it would have no
 * link to what it opens. Being spread last, they win over `variant` and `testID` if the names
 * clash.
 */
export function Floating() {
  return (
    <HStack gap="$3" flexWrap="wrap">
      <AlertDialogs />
      <Actionsheets />
      <Popover
        size="xs"
        accessibilityLabel={words.car}
        trigger={props => (
          <Button variant="outline" testID="open-popover" {...props}>
            <ButtonText>popover</ButtonText>
          </Button>
        )}
      >
        <PopoverBackdrop />
        <PopoverArrow />
        <PopoverContent testID="sample-popover">
          <PopoverHeader>
            <Heading size="sm">{words.car}</Heading>
            <PopoverCloseButton accessibilityLabel={words.cancel}>
              <Icon name="close" />
            </PopoverCloseButton>
          </PopoverHeader>
          <PopoverBody>
            <Text>{words.long}</Text>
          </PopoverBody>
          <PopoverFooter>
            <Text size="xs">{words.hint}</Text>
          </PopoverFooter>
        </PopoverContent>
      </Popover>
      <Tooltip
        trigger={props => (
          <Button variant="outline" testID="tooltip-trigger" {...props}>
            <ButtonText>tooltip</ButtonText>
          </Button>
        )}
      >
        <TooltipContent testID="sample-tooltip">
          <TooltipText>{words.hint}</TooltipText>
        </TooltipContent>
      </Tooltip>
    </HStack>
  );
}

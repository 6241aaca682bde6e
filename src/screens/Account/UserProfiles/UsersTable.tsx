/*
 * Draws the employees as a table: a header, the signed-in dealer's own row, then one row per
 * employee with a button to edit and one to delete. Editing opens the form with the whole employee
 * as its parameters, and deleting goes through a question in a dialog. Header and body share the
 * same row and cell components, so that their columns line up at any width.
 */
import { inReadingOrder } from '@sellvane/platform/mirror/directed';
import { ShieldAfterChange } from '@sellvane/platform/overlay/ShieldAfterChange';
import type { ReactNode } from 'react';
import { Icon } from '#/components/Icon';
import { HStack, Spinner, Text, type TextProps, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { useWindowSizes } from '#/core/windowSize';
import { useDealerInfo } from '#/features/session';
import type { Staff } from './staff';
import { useRemoveEmployee } from './useRemoveEmployee';

/**
 * The dealer's own row is not part of the employees and gets no buttons. It is drawn along with
 * them, so an empty list leaves the header alone.
 */
export function UsersTable({ isLoading, employees, permissionGroups }: Staff) {
  const routes = useRoutes();
  const dealer = useDealerInfo();
  const askToRemove = useRemoveEmployee();

  const rows = employees.map(employee => {
    const { id, employee_name: name, role, group } = employee;
    // An employee whose group is not in the list keeps its row, with an empty permission. The same
    // text goes along to the removal, which reports it after a success.
    const permission =
      permissionGroups.find(({ group_id }) => group_id === group)?.group_name_no_prefix ?? '';
    return (
      <Row key={id} testID={`user-row-${id}`} cells={[name, role, permission]}>
        <Action kind="edit" name={name} onPress={() => routes.open('UserInfoForm', employee)} />
        <Action kind="delete" name={name} onPress={() => askToRemove({ ...employee, permission })} />
      </Row>
    );
  });

  // The value given to the shield changes when an employee comes, goes or moves: employees 4 and 5
  // give "4,5", and an empty list gives undefined instead of an empty string.
  return (
    <VStack testID="users-table" borderWidth="$1" borderColor="$grey100" borderRadius="$md">
      <Row isHeader cells={[translate('name'), translate('role'), translate('permission')]}>
        <Cell isHeader text={translate('action')} />
      </Row>
      {isLoading ? <Spinner my="$10" /> : null}
      {!isLoading && dealer && rows.length > 0 ? (
        <>
          <Row
            cells={[
              inReadingOrder(`${dealer.agent?.name ?? ''} (${translate('you')})`),
              translate('admin'),
              'All',
            ]}
          />
          {rows}
        </>
      ) : null}
      <ShieldAfterChange of={employees.map(({ id }) => id).join() || undefined} />
    </VStack>
  );
}

interface RowProps {
  cells: [name: string, role: string, permission: string];
  isHeader?: boolean;
  testID?: string;
  /** The last column. */
  children?: ReactNode;
}

/**
 * From the $sm breakpoint on the basis is 0 and the shares 3, 1.4, 1.4 and 1.1 divide the width,
 * so the names get 3 of 6.9 parts, about 43%. Below it the first cell's flexGrow takes what is
 * left over.
 */
function Row({ cells: [name, role, permission], isHeader, testID, children }: RowProps) {
  // The words grow with the user's font setting, so the phone columns do too: at a scale of 1.5
  // the role column starts from 87 instead of 58. The buttons keep their 64, as icons are not
  // text.
  const { fontScale } = useWindowSizes();
  // A phone has no room to share out: the columns are as wide as their words, and the names get what is left.
  const column = (width: number, share: number) => ({
    flexBasis: width * fontScale,
    flexShrink: 1,
    '$sm-flexBasis': 0,
    '$sm-flexGrow': share,
  });
  return (
    <HStack
      testID={testID}
      minH={44}
      ps="$3"
      gap="$2"
      alignItems="center"
      bg={isHeader ? '$grey50' : undefined}
      borderTopLeftRadius={isHeader ? '$md' : undefined}
      borderTopRightRadius={isHeader ? '$md' : undefined}
      borderTopWidth={isHeader ? 0 : 1}
      borderColor="$grey100"
    >
      <Cell flexGrow={1} {...column(64, 3)} text={name} isHeader={isHeader} />
      <Cell {...column(58, 1.4)} text={role} isHeader={isHeader} />
      <Cell {...column(68, 1.4)} text={permission} isHeader={isHeader} />
      {/* Two buttons. */}
      <HStack flexBasis={64} $sm-flexBasis={0} $sm-flexGrow={1.1} justifyContent="center">
        {children}
      </HStack>
    </HStack>
  );
}

/**
 * The size props are spread first, so what is set below them wins: a caller can decide the width,
 * but not the padding or colour. Text beyond four lines is cut.
 */
function Cell({ text, isHeader, ...size }: { text: string; isHeader?: boolean } & TextProps) {
  return (
    <Text
      {...size}
      // Browsers would give a long word its whole width, and the buttons none.
      minWidth={0}
      py={2}
      numberOfLines={4}
      textAlign="left"
      variant="caption"
      $md-fontSize={14}
      fontFamily={isHeader ? '$heading' : '$body'}
      color={isHeader ? '$grey600' : '$grey900'}
    >
      {text}
    </Text>
  );
}

/** The two stand close: each takes the room of 32, and presses beyond it on its outer side. */
const outwards = { edit: { ms: -12, ps: 12 }, delete: { me: -12, pe: 12 } } as const;

/**
 * A button is 44 wide, but its outer margin of -12 leaves it 32 in the row, so two fit the 64 of
 * the last column. The padding of 12 on the same side keeps the icon in the middle of those 32.
 * The name in the label tells the buttons of different rows apart for a screen reader.
 */
function Action({ kind, name, onPress }: { kind: 'edit' | 'delete'; name: string; onPress: () => void }) {
  return (
    <PressableWithEffect
      testID={`${kind}-user-btn`}
      accessibilityLabel={`${translate(kind)} ${name}`}
      w={44}
      h={44}
      {...outwards[kind]}
      alignItems="center"
      justifyContent="center"
      borderRadius="$sm"
      onPress={onPress}
    >
      <Icon name={kind} size="md" color={kind === 'delete' ? '$primary500' : '$grey600'} />
    </PressableWithEffect>
  );
}

/*
 * Shows a consumption history as a paged list, either as a page of its own or as a small list
 * within a listing's card. Rows, paging and refresh come from the caller's history hook and are
 * passed on whole; this view adds the look of a row, the text for an empty list and the settings
 * of the two places.
 */
import { FullWidthCell } from '@sellvane/platform/lists/FullWidthCell';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { PagedList } from '#/components/PagedList';
import { column } from '#/core/styles/column';
import { translate } from '#/core/texts';
import { ConsumptionRow } from './ConsumptionRow';
import type { useConsumptionHistory } from './useConsumptionHistory';

interface CreditsConsumptionsViewProps {
  /**
   * Spread into the list, so the hook's result has to fit the list's props.
   */
  history: ReturnType<typeof useConsumptionHistory>;
  /** The small list in a listing's card. */
  isDetailsView?: boolean;
}

/** Within the page that scrolls, and that has its own pull and more to show than this. */
const inCard = {
  nestedScrollEnabled: true,
  isPullable: false,
  // Replaces the list's own way of showing a failure, in the card only.
  renderFailure: () => <LoadFailure />,
};

export function CreditsConsumptionsView({ history, isDetailsView = false }: CreditsConsumptionsViewProps) {
  const { bottom } = useSafeAreaInsets();
  // Spread after the history, so these settings win over props of the same name. The inset keeps
  // the last row clear of the screen's bottom edge.
  const onPage = { contentContainerStyle: { ...column(640), padding: 16, paddingBottom: bottom } };
  // Undefined without rows. The last row is told by its place, so the time line moves on when
  // another page is added.
  const lastPlace = history.rows.at(-1)?.place;

  return (
    <PagedList
      {...history}
      {...(isDetailsView ? inCard : onPage)}
      isQuiet
      CellRendererComponent={FullWidthCell}
      getItemType={({ listing }) => (listing ? 'with listing' : 'plain')}
      renderItem={({ item }) => (
        <ConsumptionRow item={item} isLast={item.place === lastPlace} isDetailsView={isDetailsView} />
      )}
      empty={
        <Text mt={isDetailsView ? '$8' : '$16'} variant="large" textAlign="center">
          {translate('no_results_header')}
        </Text>
      }
    />
  );
}

import { directed } from '@sellvane/platform/mirror/directed';
import { wholeNumber } from '@sellvane/platform/readers';
import { entriesWith } from '@sellvane/platform/requests/received';
import { LEADERBOARD_API_URL } from '#/core/addresses';
import { answerWith, failureOf, read } from '#/core/client';
import { getQueryKeyId, ordinal_suffix_of, type Period } from '#/core/format';
import { useFiguresQuery } from '#/features/performance';

interface LeaderboardAnswer {
  by_make: { rank: number; make: string; leads: number }[];
  by_model: { rank: number; model: string; leads: number }[];
  by_product_type: { producttype: string; count: number; leads: number }[];
}

/** The cells of a row, by the keys of their columns. */
export type Row = Record<string, string | number | undefined>;
export type LeaderboardData = Record<keyof LeaderboardAnswer, Row[]>;

const ranked = ({ rank, ...row }: Row): Row => {
  const place = wholeNumber(rank);
  return { leads: 0, ...row, rank: place ? directed(ordinal_suffix_of(place), `${place}`) : rank };
};

async function fetchLeaderboardDataApi(period: Period, signal: AbortSignal): Promise<LeaderboardData> {
  const answer = answerWith(await read<LeaderboardAnswer>(LEADERBOARD_API_URL(period), signal));
  const { by_make, by_model, by_product_type } = answer;
  // An answer without any list does not say that there were no leads.
  if (!by_make && !by_model && !by_product_type) throw failureOf(answer);
  return {
    by_make: entriesWith(by_make, 'make').map(ranked),
    by_model: entriesWith(by_model, 'model').map(ranked),
    by_product_type: entriesWith(by_product_type, 'producttype').map(row => ({ count: 0, leads: 0, ...row })),
  };
}

export const useGetLeaderboardDataQuery = (period: Period) =>
  useFiguresQuery(getQueryKeyId({ type: 'leaderboard-data', period }), signal =>
    fetchLeaderboardDataApi(period, signal),
  );

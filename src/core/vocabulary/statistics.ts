/** The periods of the statistics, in days. Also tells the name of a number of days. */
export const StatsPeriod = {
  Week: 7,
  HalfMonth: 15,
  Month: 30,
  ThreeMonths: 90,
  7: 'Week',
  15: 'HalfMonth',
  30: 'Month',
  90: 'ThreeMonths',
} as const;

/** The tabs of the performance card. Each value is also the catalogue key of the tab's title. */
export const TabSections = { Leads: 'leads', Clicks: 'clicks', Impressions: 'impressions' } as const;

/** @public */
export const IndicatorType = { VIEWS: 'Views', CLICKS: 'Clicks', LEADS: 'Leads' } as const;

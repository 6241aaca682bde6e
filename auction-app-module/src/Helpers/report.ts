import { directed } from '@sellvane/platform/mirror/directed';
import type { InspectionReport, ReportSection } from '../Records/InspectionReport';

type Sections = ReportSection[] | undefined;

/** What a feature's row shows in place of a text. */
export const FEATURE_AVAILABLE = 1;
export const FEATURE_MISSING = 2;

/** A text or its Arabic twin, by the layout. The English one stands in for a missing twin. */
export const inLayoutLanguage = (english: string | undefined, arabic: string | undefined) =>
  directed(english, arabic || english) ?? '';

const scoredBut = (report: InspectionReport | undefined, slugs: string[]) =>
  (report?.sections ?? []).filter(({ weightage = 0, slug = '' }) => weightage > 0 && !slugs.includes(slug));

const checkpointsOf = (sections: Sections, slug: string) =>
  (sections ?? []).flatMap(section => (section.slug === slug && section.checkpoints) || []);

const shownOf = (sections: Sections, slug: string) =>
  checkpointsOf(sections, slug).filter(each => each.display_order);

/** @public */
export const getReportSections = (report?: InspectionReport) =>
  scoredBut(report, ['qc_inspection']).map(({ id, name, name_tld, score_in_percentage }) => ({
    id,
    name: inLayoutLanguage(name, name_tld),
    score: score_in_percentage,
  }));

/** The sections that are listed with their scores. */
export const getReportSectionDetails = (report?: InspectionReport) =>
  scoredBut(report, ['skeleton', 'car_specs', 'qc_inspection']);

export const getReportSectionDetailsComments = (sections: Sections) =>
  checkpointsOf(sections, 'comments').filter(({ question }) => question === 'Overall Comments');

export const getCarInformation = (sections: Sections) =>
  shownOf(sections, 'basic_details')
    .filter(({ answer, answer_tld }) => answer && answer_tld)
    .map(({ id, question, question_tld, answer, answer_tld }) => ({
      id,
      title: inLayoutLanguage(question, question_tld),
      value: inLayoutLanguage(answer, answer_tld),
    }));

/** What the car has, then what it lacks, then the answers in words. */
export function getCarFeatures(sections: Sections) {
  const rows = shownOf(sections, 'car_specs').flatMap(({ id, question, question_tld, answer }) => {
    const value = answer === 'Available' ? FEATURE_AVAILABLE : answer === 'N/A' ? FEATURE_MISSING : answer;
    return value ? [{ id, title: inLayoutLanguage(question, question_tld), value }] : [];
  });
  const rankOf = (value: number | string) => (typeof value === 'number' ? value : FEATURE_MISSING + 1);
  return rows.sort((first, second) => rankOf(first.value) - rankOf(second.value));
}

/** The damage markers. */
export const getSkeletonLegends = (sections: Sections) =>
  shownOf(sections, 'skeleton').flatMap(checkpoint => checkpoint.report_checkpoint_options ?? []);

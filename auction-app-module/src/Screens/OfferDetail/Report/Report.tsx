import type { ReactNode } from 'react';
import { View } from 'react-native';
import {
  getCarFeatures,
  getCarInformation,
  getReportSectionDetails,
  getReportSectionDetailsComments,
  getSkeletonLegends,
  inLayoutLanguage,
} from '../../../Helpers/report';
import type { InspectionReport } from '../../../Records/InspectionReport';
import type { Section } from '../sections';
import type { HoldBlock } from '../useSectionPositions';
import { CarComments } from './CarComments';
import { CarDisclaimer } from './CarDisclaimer';
import { CarFeatures } from './CarFeatures';
import { CarInformationCard } from './CarInformationCard';
import { CarSkeleton } from './CarSkeleton';
import { FeatureItem } from './FeatureItem';

/** The inspection report. A block that it has nothing for is left out. */
export function Report({ reportData, holdBlock }: { reportData: InspectionReport; holdBlock: HoldBlock }) {
  const { sections, skeleton_image_url: outline, disclaimer, disclaimer_tld } = reportData;
  const information = getCarInformation(sections);
  const features = getCarFeatures(sections);
  const [comment] = getReportSectionDetailsComments(sections);

  const block = (section: Section, content: ReactNode) => (
    <View ref={view => holdBlock(section, view)} collapsable={false} testID={`section-${section}`}>
      {content}
    </View>
  );

  return (
    <>
      {information.length > 0 && block('carInfo', <CarInformationCard items={information} />)}
      {features.length > 0 && block('carFeatures', <CarFeatures items={features} />)}
      {outline
        ? block('exteriorCondition', <CarSkeleton outline={outline} damages={getSkeletonLegends(sections)} />)
        : null}
      {getReportSectionDetails(reportData).map((section, place) => (
        <FeatureItem
          key={place}
          name={inLayoutLanguage(section.name, section.name_tld)}
          checkpoints={section.checkpoints ?? []}
        />
      ))}
      {comment &&
        block('comments', <CarComments comment={inLayoutLanguage(comment.answer, comment.answer_tld)} />)}
      <CarDisclaimer disclaimer={inLayoutLanguage(disclaimer, disclaimer_tld)} />
    </>
  );
}

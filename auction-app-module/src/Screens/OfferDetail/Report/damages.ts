import { inLayoutLanguage } from '../../../Helpers/report';
import type { DamageMarker } from '../../../Records/InspectionReport';

/** The marks to draw on an outline of this size. The inspector has set them on one of another size. */
export const getMarkers = (damages: DamageMarker[], width: number, height: number) =>
  damages.flatMap(({ name = '', picture, scratches }) => {
    if (!scratches?.touch_point || scratches._deleted) return [];
    const { touch_point, device_dimensions: touched } = scratches;
    return {
      label: name.split(' -')[0],
      x: touch_point.xcor * (touched?.width ? width / touched.width : 1),
      y: touch_point.ycor * (touched?.height ? height / touched.height : 1),
      url: picture?.url,
    };
  });

/** Each kind of damage once: "S1 - Scratch" reads "S1: Scratch". */
export const getLegend = (damages: DamageMarker[]) =>
  [...new Map(damages.map(damage => [damage.name, damage])).values()]
    .map(({ name, name_tld }) => inLayoutLanguage(name, name_tld).replace(' -', ':'))
    .filter(Boolean);

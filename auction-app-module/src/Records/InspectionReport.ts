import { flag, listOf, number, type Read, record, text, wholeNumber } from '@sellvane/platform/readers';

// A field that ends in "_tld" is the Arabic twin of a text.

const readPicture = record({ url: text }, 'url');

const readDamageMarker = record({
  /** A label and a description: "S1 - Scratch". */
  name: text,
  name_tld: text,
  picture: readPicture,
  scratches: record({
    touch_point: record({ xcor: number, ycor: number }, 'xcor', 'ycor'),
    /** The size of the outline that the inspector touched. */
    device_dimensions: record({ width: number, height: number }, 'width', 'height'),
    _deleted: flag,
  }),
});
export type DamageMarker = Read<typeof readDamageMarker>;

const readCheckpoint = record({
  id: wholeNumber,
  question: text,
  question_tld: text,
  answer: text,
  answer_tld: text,
  color_code: text,
  display_order: number,
  report_checkpoint_pictures: listOf(readPicture),
  report_checkpoint_options: listOf(readDamageMarker),
});
export type Checkpoint = Read<typeof readCheckpoint>;

const readSection = record({
  id: wholeNumber,
  slug: text,
  name: text,
  name_tld: text,
  weightage: number,
  score_in_percentage: number,
  checkpoints: listOf(readCheckpoint),
});
export type ReportSection = Read<typeof readSection>;

export const readInspectionReport = record({
  /** The car's outline, on which damage is marked. */
  skeleton_image_url: text,
  disclaimer: text,
  disclaimer_tld: text,
  sections: listOf(readSection),
});
export type InspectionReport = Read<typeof readInspectionReport>;

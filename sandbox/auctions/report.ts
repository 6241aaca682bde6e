/*
 * Builds a car's inspection report in English and Arabic from the auction's car and a random
 * source seeded with the auction's id, so nothing needs to be stored. Helpers draw the checks,
 * damages, details and features as sections of `Words` pairs, and `sectionRecord` finally splits
 * the pairs into the fields to send. They consume one random sequence, so their order of calls is
 * part of the result: an added, removed or moved draw alters what comes after it in existing
 * reports.
 */
import { makeRandom, type Random } from '../world/random';
import {
  ASSEMBLY_NAMES,
  BODY_NAMES,
  COLOUR_NAMES,
  COMMENTS,
  DAMAGES,
  DISCLAIMER,
  FEATURES,
  OUTLINE,
  PANELS,
  SCORED_SECTIONS,
  type Words,
} from './checklist';
import type { Auction, AuctionCar } from './types';

const GREEN = '#1E8E57';
const AMBER = '#C2610C';

type Checkpoint = {
  question: Words;
  answer: Words;
  colour?: string;
  pictures?: string[];
  damages?: ReturnType<typeof drawDamages>;
};

type Section = { slug: string; name: Words; weightage: number; score?: number; checkpoints: Checkpoint[] };

/** The inspection report: the same at every call, and the older the car, the more the inspector found. */
export function reportOf({ id, car }: Auction) {
  const random = makeRandom(id);
  // Drawn before the details and features although shown after them, because the closing comment
  // depends on whether a check failed.
  const scored = SCORED_SECTIONS.map(section => inspect(random, car, section));
  const damages = drawDamages(random, car);
  const hasFaults = scored.some(({ score }) => score < 100);
  // The exterior loses four points per damage: three damages give 88, the maximum of seven gives
  // 72. Damages do not affect the overall comment, which looks at the scored checks.
  const sections: Section[] = [
    {
      slug: 'basic_details',
      name: ['Basic Details', 'التفاصيل الأساسية'],
      weightage: 0,
      checkpoints: detailsOf(random, car),
    },
    {
      slug: 'car_specs',
      name: ['Car Specs', 'مواصفات السيارة'],
      weightage: 5,
      checkpoints: featuresOf(random, car),
    },
    {
      slug: 'skeleton',
      name: ['Exterior', 'الهيكل الخارجي'],
      weightage: 20,
      score: 100 - damages.length * 4,
      checkpoints: [{ question: ['Body', 'الهيكل'], answer: same(''), damages }],
    },
    ...scored,
    {
      slug: 'comments',
      name: ['Comments', 'ملاحظات'],
      weightage: 0,
      checkpoints: [
        {
          question: ['Overall Comments', 'ملاحظات عامة'],
          answer: hasFaults ? COMMENTS.used : COMMENTS.clean,
        },
      ],
    },
    // for the back office's own eyes, but sent along
    {
      slug: 'qc_inspection',
      name: ['Quality Control', 'مراقبة الجودة'],
      weightage: 5,
      checkpoints: [{ question: ['Report Reviewed', 'تمت مراجعة التقرير'], answer: ['Yes', 'نعم'] }],
    },
  ];
  // Section ids are positions starting at 1, so inserting a section renumbers those behind it and
  // their checkpoints.
  return {
    skeleton_image_url: '/pictures/inspection-outline.png',
    disclaimer: DISCLAIMER[0],
    disclaimer_tld: DISCLAIMER[1],
    sections: sections.map((section, i) => sectionRecord(section, i + 1)),
  };
}

const same = (value: string | number): Words => [String(value), String(value)];

function detailsOf(random: Random, car: AuctionCar): Checkpoint[] {
  const kilometers = car.kilometers.toLocaleString('en-US');
  // The upper limit for previous owners grows by one for every four full years: a car of 3 has
  // one, a car of 8 has one to three.
  const rows: [Words, Words][] = [
    [['Model Year', 'سنة الصنع'], same(car.year)],
    [
      ['Mileage', 'الممشى'],
      [`${kilometers} KM`, `${kilometers} كم`],
    ],
    [['Body Type', 'نوع الهيكل'], BODY_NAMES[car.model.body]],
    [['Exterior Color', 'اللون الخارجي'], COLOUR_NAMES[car.colour]!],
    [
      ['Regional Specs', 'المواصفات الإقليمية'],
      [car.assembly, ASSEMBLY_NAMES[car.assembly]!],
    ],
    [
      ['Transmission', 'ناقل الحركة'],
      ['Automatic', 'أوتوماتيك'],
    ],
    [
      ['Fuel Type', 'نوع الوقود'],
      ['Petrol', 'بنزين'],
    ],
    [
      ['Registered In', 'مكان التسجيل'],
      [car.yard.city, car.yard.cityArabic],
    ],
    [['Previous Owners', 'عدد الملاك السابقين'], same(random.whole(1, 1 + Math.floor(car.age / 4)))],
    [['Keys', 'عدد المفاتيح'], same(random.whole(1, 2))],
  ];
  return rows.map(([question, answer]) => ({ question, answer }));
}

function featuresOf(random: Random, { model, trimIndex }: AuctionCar): Checkpoint[] {
  // Each trim adds a fifth of the model's base price: 100,000 at `trimIndex` 1 counts as 120,000.
  const level = model.price[0] * (1 + trimIndex * 0.2);
  return [
    ...FEATURES.map(([question, fromPrice]): Checkpoint => {
      // The level is varied anew for each feature, so cars near its threshold may have it or not.
      // A draw of 0.5 leaves the level as it is.
      const isOnBoard = level * (0.85 + random.next() * 0.3) >= fromPrice;
      return { question, answer: isOnBoard ? ['Available', 'متوفر'] : ['N/A', 'غير متوفر'] };
    }),
    { question: ['Seats', 'المقاعد'], answer: same(model.seats) },
    { question: ['Doors', 'الأبواب'], answer: same(model.doors) },
  ];
}

function inspect(
  random: Random,
  { age, colour }: AuctionCar,
  { checks, ...section }: (typeof SCORED_SECTIONS)[number],
) {
  const checkpoints = checks.map(({ question, good, bad, shows = [] }): Checkpoint => {
    // The chance of a fault is 2.5% per year of age, so 10% for each check at four years.
    const isFaulty = random.chance(age * 0.025);
    return {
      question,
      answer: isFaulty ? bad : good,
      colour: isFaulty ? AMBER : GREEN,
      pictures: shows.map(part => `/pictures/inspection-${part === 'wheel' ? `wheel-${colour}` : part}.webp`),
    };
  });
  // The colour doubles as the mark of a passed check, so `GREEN` and `AMBER` must stay different.
  // With 8 of 12 checks passed the score is 67.
  const sound = checkpoints.filter(checkpoint => checkpoint.colour === GREEN);
  return { ...section, checkpoints, score: Math.round((100 * sound.length) / checks.length) };
}

/** No two on one panel, so that their labels never cover each other. */
function drawDamages(random: Random, { age, colour }: AuctionCar) {
  // A copy, because `splice` below takes each chosen panel out; working on `PANELS` itself would
  // use it up across reports.
  const panels = [...PANELS];
  // At five years there are 3 to 6 damages; the cap of 7 starts to matter at nine. The panel list
  // needs at least seven entries, or a draw could find it empty. Kinds of damage follow the order
  // of `DAMAGES` and start over when it runs out.
  return Array.from({ length: Math.min(7, 3 + random.whole(0, Math.ceil(age / 2))) }, (_, i) => {
    const [xcor, ycor] = panels.splice(random.whole(0, panels.length - 1), 1)[0]!;
    const { code, name, picture } = DAMAGES[i % DAMAGES.length]!;
    return {
      name: `${code} - ${name[0]}`,
      name_tld: `${code} - ${name[1]}`,
      picture: picture ? { url: `/pictures/inspection-${picture}-${colour}.webp` } : null,
      scratches: { touch_point: { xcor, ycor }, device_dimensions: OUTLINE, _deleted: false },
    };
  });
}

/**
 * Checkpoint ids combine section and position: the second one of section 3 is 302, which stays
 * unique up to 99 checkpoints a section. Sections without a score are sent with 0.
 */
const sectionRecord = ({ slug, name, weightage, score = 0, checkpoints }: Section, id: number) => ({
  id,
  slug,
  name: name[0],
  name_tld: name[1],
  weightage,
  score_in_percentage: score,
  checkpoints: checkpoints.map(({ question, answer, colour = null, pictures = [], damages = [] }, i) => ({
    id: id * 100 + i + 1,
    question: question[0],
    question_tld: question[1],
    answer: answer[0],
    answer_tld: answer[1],
    color_code: colour,
    display_order: i + 1,
    report_checkpoint_pictures: pictures.map(url => ({ url })),
    report_checkpoint_options: damages,
  })),
});

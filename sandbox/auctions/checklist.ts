/** What an inspector goes through, in English and in Arabic. */

export type Words = readonly [english: string, arabic: string];

/**
 * Any string may be used as a key here, but one that is not listed finds nothing. A new colour
 * needs its pair of words, English first, before it can be named in either language.
 */
export const COLOUR_NAMES: Record<string, Words> = {
  white: ['White', 'أبيض'],
  silver: ['Silver', 'فضي'],
  grey: ['Grey', 'رمادي'],
  black: ['Black', 'أسود'],
  red: ['Red', 'أحمر'],
  blue: ['Blue', 'أزرق'],
  beige: ['Beige', 'بيج'],
  green: ['Green', 'أخضر'],
};

/**
 * Unlike the colours, the keys are fixed by `as const`, so a misspelt body does not compile. The
 * key need not be the word that is shown: "saloon" reads "Sedan".
 */
export const BODY_NAMES = {
  saloon: ['Sedan', 'سيدان'],
  suv: ['SUV', 'دفع رباعي'],
  pickup: ['Pickup', 'بيك أب'],
  coupe: ['Coupe', 'كوبيه'],
  hatchback: ['Hatchback', 'هاتشباك'],
  van: ['Van', 'فان'],
} as const;

/**
 * Only the Arabic is kept, as the key is itself the English name. It must match letter by letter
 * what `consign` writes into a car's `assembly`, capitals and space included.
 */
export const ASSEMBLY_NAMES: Record<string, string> = {
  'GCC Specs': 'مواصفات خليجية',
  'American Specs': 'مواصفات أمريكية',
  'European Specs': 'مواصفات أوروبية',
  'Japanese Specs': 'مواصفات يابانية',
};

/** Each with the price of a new car from which it is usually on board. */
export const FEATURES: [feature: Words, fromPrice: number][] = [
  [['Air Conditioning', 'مكيف هواء'], 0],
  [['Bluetooth', 'بلوتوث'], 0],
  [['Rear Camera', 'كاميرا خلفية'], 70_000],
  [['Cruise Control', 'مثبت السرعة'], 80_000],
  [['Parking Sensors', 'حساسات الركن'], 90_000],
  [['Keyless Start', 'تشغيل بدون مفتاح'], 100_000],
  [['Sunroof', 'فتحة سقف'], 130_000],
  [['Leather Seats', 'مقاعد جلدية'], 150_000],
  [['Navigation', 'نظام ملاحة'], 170_000],
  [['Cooled Seats', 'مقاعد مبردة'], 260_000],
  [['Head-up Display', 'شاشة عرض أمامية'], 400_000],
];

/**
 * One question with the answer for a sound car and the one for a car with a fault. `shows` names
 * the pictures that belong to it, by the parts that the `inspection-` pictures of `picturesOf` are
 * named after. It is a list because one question may have several: the warning lights have the
 * dashboard and the engine.
 */
type Check = { question: Words; good: Words; bad: Words; shows?: ('engine' | 'dashboard' | 'wheel')[] };

/**
 * These answers are shared by several sections, so a new wording here changes each of them. They
 * go in pairs: `NORMAL` is set against `NOISY`, and `GOOD` against `WORN`.
 */
const NORMAL: Words = ['Normal', 'طبيعي'];
const GOOD: Words = ['Good', 'جيد'];
const WORN: Words = ['Worn', 'متآكل'];
const NOISY: Words = ['Noisy', 'يصدر صوتًا'];
/**
 * Holds both answers, so that spreading it into a check fills `good` and `bad` at once. Without
 * `as const` they would be lists of any length, which do not fit `Words`.
 */
const WORKS = { good: ['Working', 'يعمل'], bad: ['Needs attention', 'يحتاج إلى صيانة'] } as const;
/**
 * Used for the shock absorbers as well as for oil and coolant, so its words must suit any part
 * that can lose fluid.
 */
const LEAKS = { good: ['No leak', 'لا يوجد تسرب'], bad: ['Slight seepage', 'ترشيح خفيف'] } as const;

/**
 * The weights are 25 for the engine and 15 for each of the other three, 70 together. They are
 * therefore no percentages of these four: among them the engine counts for 25 of 70, about 36%.
 * The sections also differ in length, from three checks to five, so nothing may count on a fixed
 * number.
 */
export const SCORED_SECTIONS: { slug: string; name: Words; weightage: number; checks: Check[] }[] = [
  {
    slug: 'engine',
    name: ['Engine', 'المحرك'],
    weightage: 25,
    checks: [
      { question: ['Engine Noise', 'صوت المحرك'], good: NORMAL, bad: NOISY, shows: ['engine'] },
      { question: ['Oil Leak', 'تسرب الزيت'], ...LEAKS },
      { question: ['Coolant', 'سائل التبريد'], ...LEAKS },
      { question: ['Belts and Hoses', 'السيور والخراطيم'], good: GOOD, bad: WORN },
      { question: ['Exhaust Smoke', 'دخان العادم'], good: ['None', 'لا يوجد'], bad: ['Light', 'خفيف'] },
    ],
  },
  {
    slug: 'transmission',
    name: ['Transmission', 'ناقل الحركة'],
    weightage: 15,
    checks: [
      { question: ['Gear Shifting', 'تبديل السرعات'], good: ['Smooth', 'سلس'], bad: ['Delayed', 'متأخر'] },
      { question: ['Gearbox Oil', 'زيت ناقل الحركة'], ...LEAKS },
      { question: ['Drive Shafts', 'أعمدة الدفع'], good: NORMAL, bad: NOISY },
    ],
  },
  {
    slug: 'suspension',
    name: ['Suspension, Brakes and Tyres', 'التعليق والفرامل والإطارات'],
    weightage: 15,
    checks: [
      { question: ['Shock Absorbers', 'ممتصات الصدمات'], ...LEAKS },
      { question: ['Steering', 'نظام التوجيه'], good: NORMAL, bad: NOISY },
      { question: ['Brake Pads', 'فحمات الفرامل'], good: GOOD, bad: WORN },
      { question: ['Tyres', 'الإطارات'], good: GOOD, bad: WORN, shows: ['wheel'] },
    ],
  },
  {
    slug: 'electrical',
    name: ['Interior and Electrics', 'المقصورة والكهرباء'],
    weightage: 15,
    checks: [
      {
        question: ['Warning Lights', 'أضواء التحذير'],
        good: ['None on', 'لا يوجد'],
        bad: ['Service due', 'موعد الصيانة'],
        shows: ['dashboard', 'engine'],
      },
      { question: ['Air Conditioning', 'مكيف الهواء'], ...WORKS },
      { question: ['Windows and Mirrors', 'النوافذ والمرايا'], ...WORKS },
      { question: ['Seats', 'المقاعد'], good: GOOD, bad: WORN },
    ],
  },
];

/** `picture` names the close-up; paint work shows on none. */
export const DAMAGES: { code: string; name: Words; picture?: string }[] = [
  { code: 'S1', name: ['Light scratch', 'خدش خفيف'], picture: 'scratch' },
  { code: 'D1', name: ['Small dent', 'انبعاج صغير'], picture: 'dent' },
  { code: 'P', name: ['Repainted', 'معاد طلاؤه'] },
  { code: 'C', name: ['Stone chips', 'آثار حصى'], picture: 'chips' },
];

/** The size of `inspection-outline.png` on the inspector's screen. */
export const OUTLINE = { width: 330, height: 420 };

/** The middle of each painted panel on it. */
export const PANELS: [x: number, y: number][] = [
  [165, 28], // front bumper
  [165, 92], // bonnet
  [165, 232], // roof
  [165, 346], // boot
  [165, 394], // rear bumper
  ...[62, 268].flatMap((x): [number, number][] => [
    [x, 76], // front wing
    [x, 180], // front door
    [x, 250], // rear door
    [x, 348], // rear wing
  ]),
];

/**
 * English first, then Arabic, as in `Words`. The sentences lean on the rest of the report: `clean`
 * speaks of marks on the drawing, and `used` of points marked above it. They fit only a report
 * that has these, in that order.
 */
export const COMMENTS = {
  clean: [
    'Well kept and drives as it should. Only the small marks shown on the drawing.',
    'السيارة بحالة جيدة وقيادتها سليمة. لا توجد سوى العلامات البسيطة الموضحة في الرسم.',
  ],
  used: [
    'Sound on the test drive, with the wear of its age. Allow for the points marked above.',
    'أداء سليم في تجربة القيادة مع استهلاك يناسب عمرها. يرجى مراعاة النقاط المذكورة أعلاه.',
  ],
} as const;

/**
 * The Arabic says the same as the English, so a change to one is needed in the other. Nothing is
 * filled in: the text has to hold for any car, whatever its inspection found.
 */
export const DISCLAIMER: Words = [
  'This report describes the car on the day of its inspection, as far as it could be judged by sight, by a diagnostic scan and on a short test drive. Nothing was taken apart. The mileage is that of the odometer and has not been verified. The report is no warranty: the car is sold as it stands.',
  'يصف هذا التقرير حالة السيارة في يوم الفحص، بقدر ما أمكن الحكم عليها بالمعاينة والفحص الإلكتروني وتجربة قيادة قصيرة، دون فك أي جزء منها. الممشى مأخوذة من العداد ولم يتم التحقق منها. لا يُعد هذا التقرير ضمانًا، وتُباع السيارة بحالتها الراهنة.',
];

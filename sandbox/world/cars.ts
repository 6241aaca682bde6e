/**
 * Holds a catalogue of makes and models as a constant table. It is written in short rows, which
 * `make` turns into full objects, working out ids and doors and filling in seats. This happens
 * once, when the module loads, so importers share the same objects and a change to one would show
 * everywhere. Model ids depend on a row's place within its make, so new models belong at the end
 * of their list.
 */
export type Body = 'saloon' | 'suv' | 'pickup' | 'coupe' | 'hatchback' | 'van';

export type CarModel = {
  /**
   * The make's id times 100, plus the place in its list from 1: Toyota is 12, so the Land Cruiser
   * is 1201 and the Yaris, in ninth place, 1209. Ids stay apart as long as no make has more than
   * 99 models.
   */
  id: number;
  /**
   * `inArabic` finds names by exact spelling and returns one that it lacks unchanged: "Hilux" has
   * an Arabic form, "GLE" stays as it is. A name changed here must change there too.
   */
  name: string;
  body: Body;
  /**
   * From lowest to highest, to agree with `price`: of the Camry's four, SE stands at the 112,000
   * end and Grande at 165,000.
   */
  trims: string[];
  /** Price of this year's car in AED, from the lowest to the highest trim. */
  price: [number, number];
  /** First model year that is still traded. */
  since: number;
  /**
   * 5 where the row gives none; the rows that do give one range from 4 for the Mustang to 13 for
   * the Hiace.
   */
  seats: number;
  /**
   * Follows from the body alone: 2 for a coupe, 4 for a saloon or pickup, and 5 for whatever
   * remains, so a new kind of body would get 5 without an error.
   */
  doors: number;
};

/**
 * The shares are weights and need not add up to 100: they come to 105 here, so Toyota's 20 is
 * about 19 in a hundred. `yearlyLoss` is a fraction, 0.08 for 8 percent.
 */
export type CarMake = {
  /**
   * Must differ between makes, as the model ids are built on it. The table is not sorted by it.
   */
  id: number;
  name: string;
  /** How often dealers have this make, against the others. */
  share: number;
  /** Part of the value that a year takes away. */
  yearlyLoss: number;
  models: CarModel[];
};

/**
 * Trims are one string, parted by bars. Seats come last because no required element of a tuple may
 * follow an optional one.
 */
type ModelRow = [
  name: string,
  body: Body,
  trims: string,
  price: [number, number],
  since: number,
  seats?: number,
];

/**
 * Trims without a bar become a list of one, and an empty string a list with one empty name, so
 * each row needs at least one trim. Spaces are kept: one beside a bar would become part of the
 * trim's name.
 */
function make(id: number, name: string, share: number, yearlyLoss: number, rows: ModelRow[]): CarMake {
  return {
    id,
    name,
    share,
    yearlyLoss,
    models: rows.map(([model, body, trims, price, since, seats = 5], i) => ({
      id: id * 100 + i + 1,
      name: model,
      body,
      trims: trims.split('|'),
      price,
      since,
      seats,
      doors: body === 'coupe' ? 2 : body === 'saloon' || body === 'pickup' ? 4 : 5,
    })),
  };
}

/** What stands on the used-car yards of the Emirates. */
export const CAR_MAKES: CarMake[] = [
  make(12, 'Toyota', 20, 0.08, [
    ['Land Cruiser', 'suv', 'EXR|GXR|GXR V6|VXR|VX Twin Turbo', [265_000, 410_000], 2014, 8],
    ['Land Cruiser Prado', 'suv', 'TXL|VXL|VXR', [195_000, 285_000], 2014, 7],
    ['Hilux', 'pickup', 'GL|GLX|SR5|Adventure', [95_000, 168_000], 2015],
    ['Camry', 'saloon', 'SE|GLE|Limited|Grande', [112_000, 165_000], 2015],
    ['Corolla', 'saloon', 'XLI|GLI|SE', [78_000, 105_000], 2015],
    ['Fortuner', 'suv', 'EXR|GXR|VXR', [128_000, 178_000], 2015, 7],
    ['RAV4', 'suv', 'EX|GX|VX|Adventure', [115_000, 158_000], 2016],
    ['Hiace', 'van', 'Standard Roof|High Roof GL', [105_000, 148_000], 2015, 13],
    ['Yaris', 'hatchback', 'E|SE', [62_000, 79_000], 2015],
  ]),
  make(9, 'Nissan', 14, 0.11, [
    ['Patrol', 'suv', 'XE|SE|SE Platinum|LE Platinum|Nismo', [235_000, 435_000], 2013, 8],
    ['Altima', 'saloon', 'S|SV|SL', [92_000, 138_000], 2016],
    ['Sunny', 'saloon', 'S|SV|SL', [58_000, 74_000], 2016],
    ['X-Trail', 'suv', 'S|SV|SL', [104_000, 148_000], 2016, 7],
    ['Pathfinder', 'suv', 'S|SV|SL', [155_000, 205_000], 2016, 7],
    ['Navara', 'pickup', 'SE|LE|PRO-4X', [92_000, 142_000], 2016],
    ['Kicks', 'suv', 'S|SV|SL', [72_000, 92_000], 2017],
  ]),
  make(21, 'Mercedes-Benz', 10, 0.14, [
    ['C-Class', 'saloon', 'C 200|C 300|C 43 AMG', [228_000, 372_000], 2015],
    ['E-Class', 'saloon', 'E 200|E 300|E 53 AMG', [298_000, 470_000], 2015],
    ['S-Class', 'saloon', 'S 450|S 500|S 580', [560_000, 810_000], 2015],
    ['G-Class', 'suv', 'G 500|G 63 AMG', [790_000, 1_180_000], 2015],
    ['GLE', 'suv', 'GLE 350|GLE 450|GLE 53 AMG', [365_000, 540_000], 2016],
    ['A-Class', 'hatchback', 'A 200|A 250', [165_000, 205_000], 2016],
    ['V-Class', 'van', 'V 250 Avantgarde|V 250 Exclusive', [285_000, 365_000], 2017, 7],
  ]),
  make(5, 'BMW', 8, 0.15, [
    ['3 Series', 'saloon', '320i|330i|M340i', [218_000, 335_000], 2015],
    ['5 Series', 'saloon', '520i|530i|540i', [285_000, 425_000], 2015],
    ['X5', 'suv', 'xDrive35i|xDrive40i|xDrive50i', [368_000, 540_000], 2015],
    ['X6', 'suv', 'xDrive40i|M60i', [410_000, 595_000], 2016],
    ['4 Series', 'coupe', '420i|430i|M440i', [248_000, 368_000], 2016],
  ]),
  make(15, 'Lexus', 7, 0.09, [
    ['LX', 'suv', '600 Prestige|600 F Sport|600 VIP', [548_000, 715_000], 2022, 7],
    ['RX', 'suv', '350|350 F Sport|350 Platinum', [245_000, 345_000], 2016],
    ['ES', 'saloon', '250|300h|350 F Sport', [178_000, 258_000], 2016],
    ['GX', 'suv', '460 Classic|460 Platinum', [265_000, 348_000], 2015, 7],
  ]),
  make(3, 'Audi', 4, 0.16, [
    ['A6', 'saloon', '40 TFSI|45 TFSI|55 TFSI', [232_000, 318_000], 2016],
    ['Q7', 'suv', '45 TFSI|55 TFSI S line', [318_000, 425_000], 2016, 7],
    ['Q5', 'suv', '40 TFSI|45 TFSI', [225_000, 285_000], 2016],
  ]),
  make(8, 'Ford', 6, 0.14, [
    ['Mustang', 'coupe', 'EcoBoost|GT|GT Premium', [168_000, 268_000], 2015, 4],
    ['Explorer', 'suv', 'XLT|Limited|ST', [178_000, 258_000], 2016, 7],
    ['F-150', 'pickup', 'XLT|Lariat|Raptor', [168_000, 435_000], 2015],
    ['Edge', 'suv', 'SE|SEL|Titanium', [122_000, 168_000], 2016],
  ]),
  make(6, 'Chevrolet', 5, 0.14, [
    ['Tahoe', 'suv', 'LS|LT|High Country', [238_000, 345_000], 2015, 8],
    ['Camaro', 'coupe', 'RS|SS|ZL1', [158_000, 315_000], 2016, 4],
    ['Silverado', 'pickup', 'LT|RST|Trail Boss', [172_000, 265_000], 2016],
    ['Captiva', 'suv', 'LS|LT|Premier', [69_000, 92_000], 2017, 7],
  ]),
  make(11, 'Hyundai', 6, 0.12, [
    ['Tucson', 'suv', 'GL|GLS|Limited', [95_000, 142_000], 2016],
    ['Elantra', 'saloon', 'Smart|Comfort|Premium', [72_000, 98_000], 2016],
    ['Santa Fe', 'suv', 'GLS|Limited', [132_000, 182_000], 2016, 7],
    ['Staria', 'van', 'Comfort|Premium', [138_000, 192_000], 2022, 9],
  ]),
  make(14, 'Kia', 5, 0.12, [
    ['Sportage', 'suv', 'LX|EX|GT-Line', [95_000, 142_000], 2016],
    ['Sorento', 'suv', 'LX|EX|SX', [118_000, 172_000], 2016, 7],
    ['Picanto', 'hatchback', 'LX|EX|GT-Line', [46_000, 59_000], 2016],
    ['K5', 'saloon', 'LX|GT-Line', [98_000, 128_000], 2021],
  ]),
  make(17, 'Mitsubishi', 4, 0.12, [
    ['Pajero', 'suv', 'GLS Base|GLS Midline|GLS Highline', [108_000, 148_000], 2014, 7],
    ['L200', 'pickup', 'GL|GLX|Sportero', [78_000, 118_000], 2016],
    ['Attrage', 'saloon', 'GLX|GLS', [44_000, 55_000], 2016],
  ]),
  make(10, 'Honda', 4, 0.11, [
    ['Accord', 'saloon', 'LX|EX|Sport 2.0T', [112_000, 162_000], 2016],
    ['Civic', 'saloon', 'LXi|EXi|RS', [92_000, 122_000], 2016],
    ['CR-V', 'suv', 'LX|EX|Touring', [118_000, 165_000], 2016],
  ]),
  make(16, 'Land Rover', 4, 0.16, [
    ['Range Rover', 'suv', 'HSE|Vogue|Autobiography', [585_000, 885_000], 2015],
    ['Range Rover Sport', 'suv', 'SE|HSE|HSE Dynamic', [425_000, 645_000], 2015],
    ['Defender', 'suv', '90 S|110 SE|110 X-Dynamic HSE', [285_000, 485_000], 2020],
  ]),
  make(20, 'Porsche', 3, 0.12, [
    ['Cayenne', 'suv', 'Base|S|GTS|Turbo', [385_000, 765_000], 2015],
    ['911', 'coupe', 'Carrera|Carrera S|GT3', [545_000, 985_000], 2015, 4],
    ['Macan', 'suv', 'Base|S|GTS', [268_000, 395_000], 2016],
  ]),
  make(13, 'Jeep', 3, 0.14, [
    ['Wrangler', 'suv', 'Sport|Sahara|Rubicon', [198_000, 298_000], 2015],
    ['Grand Cherokee', 'suv', 'Laredo|Limited|SRT', [188_000, 345_000], 2015],
  ]),
  make(22, 'Volkswagen', 2, 0.14, [
    ['Golf', 'hatchback', 'SE|GTI|R', [118_000, 225_000], 2016],
    ['Touareg', 'suv', 'SE|SEL|R-Line', [232_000, 318_000], 2016],
  ]),
];

// prettier-ignore
const NAMES: Record<string, string> = {
  Toyota: 'تويوتا', 'Land Cruiser': 'لاند كروزر', 'Land Cruiser Prado': 'لاند كروزر برادو', Hilux: 'هايلكس',
  Camry: 'كامري', Corolla: 'كورولا', Fortuner: 'فورتشنر', RAV4: 'راف فور', Hiace: 'هايس', Yaris: 'يارس',
  Nissan: 'نيسان', Patrol: 'باترول', Altima: 'ألتيما', Sunny: 'صني', 'X-Trail': 'إكس تريل',
  Pathfinder: 'باثفايندر', Navara: 'نافارا', Kicks: 'كيكس',
  'Mercedes-Benz': 'مرسيدس بنز', 'A-Class': 'الفئة A', 'C-Class': 'الفئة C', 'E-Class': 'الفئة E',
  'G-Class': 'الفئة G', 'S-Class': 'الفئة S', 'V-Class': 'الفئة V',
  BMW: 'بي إم دبليو', '3 Series': 'الفئة الثالثة', '4 Series': 'الفئة الرابعة', '5 Series': 'الفئة الخامسة',
  Lexus: 'لكزس', Audi: 'أودي',
  Ford: 'فورد', Mustang: 'موستانج', Explorer: 'إكسبلورر', Edge: 'إيدج',
  Chevrolet: 'شيفروليه', Tahoe: 'تاهو', Camaro: 'كامارو', Silverado: 'سيلفرادو', Captiva: 'كابتيفا',
  Hyundai: 'هيونداي', Tucson: 'توسان', Elantra: 'إلنترا', 'Santa Fe': 'سانتا في', Staria: 'ستاريا',
  Kia: 'كيا', Sportage: 'سبورتاج', Sorento: 'سورينتو', Picanto: 'بيكانتو',
  Mitsubishi: 'ميتسوبيشي', Pajero: 'باجيرو', Attrage: 'أتراج',
  Honda: 'هوندا', Accord: 'أكورد', Civic: 'سيفيك',
  'Land Rover': 'لاند روفر', 'Range Rover': 'رينج روفر', 'Range Rover Sport': 'رينج روفر سبورت', Defender: 'ديفندر',
  Porsche: 'بورش', Cayenne: 'كايين', Macan: 'ماكان',
  Jeep: 'جيب', Wrangler: 'رانجلر', 'Grand Cherokee': 'جراند شيروكي',
  Volkswagen: 'فولكس واجن', Golf: 'جولف', Touareg: 'طوارق',
};

/** A make or model in Arabic. Those that are letters and figures stay as they are. */
export const inArabic = (name: string) => NAMES[name] ?? name;

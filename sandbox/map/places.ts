type Point = { latitude: number; longitude: number };

const DISTRICTS: [name: string, latitude: number, longitude: number][] = [
  ['Deira, Dubai', 25.277, 55.31],
  ['Downtown, Dubai', 25.195, 55.275],
  ['Al Barsha, Dubai', 25.112, 55.2],
  ['Dubai Marina, Dubai', 25.08, 55.14],
  ['Al Majaz, Sharjah', 25.325, 55.385],
  ['Al Nuaimiya, Ajman', 25.39, 55.45],
  ['Al Nakheel, Ras Al Khaimah', 25.79, 55.97],
  ['Al Faseel, Fujairah', 25.15, 56.35],
  ['Al Khalidiyah, Abu Dhabi', 24.47, 54.35],
  ['Musaffah, Abu Dhabi', 24.35, 54.5],
];

/** In degrees. Further than this from every district there is only sand or sea. */
const REACH = 1;

/** The place at a point: a block of about a hundred metres in the nearest district. */
export function placeAt({ latitude, longitude }: Point) {
  const [nearest] = DISTRICTS.map(([name, north, east]) => ({
    name,
    distance: Math.hypot(north - latitude, east - longitude),
  })).sort((a, b) => a.distance - b.distance);
  if (!(nearest!.distance <= REACH)) return null;
  const [row, column] = [Math.round(latitude * 1000), Math.round(longitude * 1000)];
  return {
    place_name: `Building ${(column % 40) + 1}, Street ${(row % 60) + 1}, ${nearest!.name}, United Arab Emirates`,
    center: [column / 1000, row / 1000],
  };
}

import type { ImageRequireSource } from 'react-native';
import {
  IC_AUDI,
  IC_BENTLEY,
  IC_BMW,
  IC_FORD,
  IC_HYUNDAI,
  IC_JAGUAR,
  IC_LANDROVER,
  IC_MERC,
  IC_PORSCHE,
  IC_VOLKSWAGON,
} from '../Assets/Images';
import type { ListItem } from '../Records/BuyingPreference';

const logo = (icon: ImageRequireSource, width: number, height = 30) => ({ icon, style: { width, height } });

const LOGOS = new Map([
  ['Audi', logo(IC_AUDI, 40)],
  ['BMW', logo(IC_BMW, 20)],
  ['Jaguar', logo(IC_JAGUAR, 40)],
  ['Land Rover', logo(IC_LANDROVER, 40)],
  ['Bentley', logo(IC_BENTLEY, 40)],
  ['Volkswagen', logo(IC_VOLKSWAGON, 23)],
  ['Mercedes Benz', logo(IC_MERC, 23)],
  ['Ford', logo(IC_FORD, 37)],
  ['Hyundai', logo(IC_HYUNDAI, 30)],
  ['Porsche', logo(IC_PORSCHE, 40, 25)],
]);

export type MakeWithLogo = ReturnType<typeof getMakeIconsArray>[number];

/** The makes that have a logo, each with it and its size. */
export const getMakeIconsArray = (makes: ListItem[] = []) =>
  makes.flatMap(make => {
    const found = LOGOS.get(make.select_value ?? '');
    return found ? [{ ...make, ...found }] : [];
  });

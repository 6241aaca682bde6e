import { colors } from '#/core/palette';

/** For a sheet that rises from the bottom edge. */
export const BigShadowStyle = {
  shadowColor: colors.blue[900],
  shadowOffset: { width: 0, height: -2 },
  shadowOpacity: 0.3,
  shadowRadius: 30,
};

/** @public */
export const SmallShadowStyle = {
  shadowColor: colors.blue[900],
  shadowOffset: { width: 0, height: -10 },
  shadowOpacity: 0.1,
  shadowRadius: 10,
};

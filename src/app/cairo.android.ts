/** Android cuts off what sticks out of a line: in these, written by `npm run fonts`, the letters stand a little higher. */
export const cairo = {
  light: require('../../assets/fonts/Cairo_300Light.ttf'),
  regular: require('../../assets/fonts/Cairo_400Regular.ttf'),
  medium: require('../../assets/fonts/Cairo_500Medium.ttf'),
  semiBold: require('../../assets/fonts/Cairo_600SemiBold.ttf'),
  bold: require('../../assets/fonts/Cairo_700Bold.ttf'),
};

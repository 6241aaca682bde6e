import { screen, within } from '@testing-library/react-native';

/** What Android reads out by itself: the texts in live regions, if React Native draws a view for them. */
export const spoken = () =>
  screen.UNSAFE_root.findAll(
    ({ type, props }) =>
      typeof type === 'string' && props.accessibilityLiveRegion === 'polite' && props.collapsable === false,
  ).map(region =>
    within(region)
      .queryAllByText(/./)
      .map(text => text.props.children)
      .join(' '),
  );

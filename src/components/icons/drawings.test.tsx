/*
 * Renders the icons and checks the native tree that comes out, not a picture of it. One helper
 * draws an element to JSON and another collects the props of the nodes of a given native type,
 * which the tests then compare.
 */
import { render } from '@testing-library/react-native';
import * as drawings from '.';

/**
 * The badge is tested apart: without a rating it renders null, so it would have no canvas to
 * count.
 */
const { PerformanceArrowIcon, ...vectors } = drawings;

/**
 * Walks the tree depth first, a parent before its children. Text nodes are plain strings, whose
 * type reads as undefined, so they never match.
 */
const find = (node: unknown, type: string): Record<string, unknown>[] => {
  const {
    type: own,
    props,
    children,
  } = node as {
    type: string;
    props: Record<string, unknown>;
    children?: unknown[] | null;
  };
  const inner = (children ?? []).flatMap(child => find(child, type));
  return own === type ? [props, ...inner] : inner;
};

const draw = async (element: React.ReactElement) => (await render(element)).toJSON();

// Gives the real console back even when an expectation has failed.
afterEach(() => jest.restoreAllMocks());

test.each(Object.entries(vectors))('%s is understood by phones', async (_, Drawing) => {
  const complaint = jest.spyOn(console, 'error').mockImplementation(() => {});
  const warning = jest.spyOn(console, 'warn').mockImplementation(() => {});
  expect(find(await draw(<Drawing />), 'RNSVGSvgViewAndroid')).toHaveLength(1);
  expect(complaint).not.toHaveBeenCalled();
  expect(warning).not.toHaveBeenCalled();
});

test.each([
  ['أداء جيد', 'High Performing'],
  ['متوسطة', 'Average'],
  ['أداء ضعيف', 'Needs Attention'],
])('the badge of %s is that of %s', async (arabic, english) => {
  // Each is read out by its own rating.
  const badges = [arabic, english, 'unknown'].map(async rating =>
    JSON.stringify(await draw(<PerformanceArrowIcon rating={rating} />)).replace(rating, ''),
  );
  const [first, second, unknown] = await Promise.all(badges);
  expect(first).toBe(second);
  // Without this, the first two could also match by both having no look.
  expect(first).not.toBe(unknown);
});

// The picture measures 225 × 0.2688 = 60.48, whatever the size of the canvas.
test('lengths in pixels size the canvas and, by its own props, the picture in it', async () => {
  const tree = await draw(
    <drawings.IntroLeadsLogo1 width="65px" height="62px" imageWidth="225px" imageHeight="225px" />,
  );
  expect(find(tree, 'RNSVGSvgViewAndroid')[0]).toMatchObject({ bbWidth: 65, bbHeight: 62 });
  expect(find(tree, 'RNSVGImage')[0]).toMatchObject({ x: 0, y: -0.384, width: 60.48, height: 60.48 });
});

// The stray child must not replace the drawing's own path, and 70 over a viewBox of 35 draws it at
// double size.
test('a drawing keeps its content and follows its canvas', async () => {
  const given = { width: 70, children: 'text' };
  const tree = await draw(<drawings.ClicksIcon {...given} />);
  expect(find(tree, 'RNSVGSvgViewAndroid')[0]).toMatchObject({ bbWidth: 70, vbWidth: 35 });
  expect(find(tree, 'RNSVGPath')).toHaveLength(1);
});

test('two of a kind share no ids', async () => {
  const tree = await draw(
    <>
      <drawings.AuctionAccountIcon />
      <drawings.AuctionAccountIcon />
    </>,
  );
  // Two roots come back as an array and a single one does not; flat accepts both.
  const ids = [tree].flat().flatMap(node => find(node, 'RNSVGMask').map(({ name }) => name));
  expect(new Set(ids).size).toBe(2);
});

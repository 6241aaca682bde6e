import { keepInFrame, WHOLE, zoomAround } from './zoom';

const frame = { width: 400, height: 800 };

test('what is under the fingers stays there, up to the limits of the zoom', () => {
  const twice = zoomAround(WHOLE, 2, 300, 400, frame);
  expect(twice).toEqual({ scale: 2, x: -100, y: 0 });
  expect(zoomAround(twice, 0.1, 300, 400, frame)).toEqual(WHOLE);
  expect(zoomAround(twice, 10, 300, 400, frame)).toEqual({ scale: 5, x: -400, y: 0 });
});

test('a picture moves only along the sides on which it is larger than its frame', () => {
  expect(keepInFrame({ scale: 2, x: 900, y: 900 }, frame, 0.75)).toEqual({ scale: 2, x: 200, y: 0 });
  expect(keepInFrame({ scale: 4, x: -900, y: -900 }, frame, 0.75)).toEqual({ scale: 4, x: -600, y: -200 });
});

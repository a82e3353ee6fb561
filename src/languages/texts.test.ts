import cn from './cn';
import en from './en';
import id from './id';

/** The keys of all texts, with the number of pieces that a text has. */
function shapeOf(texts: object): unknown {
  const shape: { [key: string]: unknown } = {};
  for (const key in texts) {
    const text: unknown = texts[key as keyof typeof texts];
    shape[key] = typeof text === 'string' ? 1 : Array.isArray(text) ? text.length : shapeOf(text!);
  }
  return shape;
}

// The compiler misses a text that only English has dropped, and the number of pieces.
test.each([
  ['id', id],
  ['cn', cn],
])('%s has the same texts as English', (_code, texts) => {
  expect(shapeOf(texts)).toEqual(shapeOf(en));
});

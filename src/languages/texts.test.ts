import cn from './cn';
import en from './en';
import id from './id';

function keysOf(texts: object, group = ''): string[] {
  const keys: string[] = [];
  for (const key in texts) {
    const text: unknown = texts[key as keyof typeof texts];
    keys.push(
      ...(typeof text === 'string' || Array.isArray(text) ? [group + key] : keysOf(text!, `${key}.`)),
    );
  }
  return keys.sort();
}

// A text that a language lacks is a type error already.
test('no language keeps a text that English has dropped', () => {
  expect(keysOf(id)).toEqual(keysOf(en));
  expect(keysOf(cn)).toEqual(keysOf(en));
});

import type { Locator } from '@playwright/test';

/** Where a row is once its page has slid in. Hovering over it would scroll the page out of its place. */
export async function placeOf(row: Locator) {
  for (let before = await row.boundingBox(); ;) {
    await row.page().waitForTimeout(150);
    const now = await row.boundingBox();
    if (now && now.x === before?.x && now.y === before.y) return now;
    before = now;
  }
}

/** A long press lifts a row; it is dropped right above another one. */
export async function drag(row: Locator, above: Locator) {
  const { mouse } = row.page();
  const [from, to] = [await placeOf(row), await placeOf(above)];
  await mouse.move(from.x + 5, from.y + 5);
  await mouse.down();
  await row.page().waitForTimeout(400);
  await mouse.move(to.x + 5, to.y - 12, { steps: 12 });
  await row.page().waitForTimeout(200);
  await mouse.up();
}

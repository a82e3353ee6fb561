import type { Locator } from '@playwright/test';

/** A row's position after the screen transition. `hover` would scroll the screen out of place. */
export async function placeOf(row: Locator) {
  for (let before = await row.boundingBox(); ;) {
    await row.page().waitForTimeout(150);
    const now = await row.boundingBox();
    if (now && now.x === before?.x && now.y === before.y) return now;
    before = now;
  }
}

/** Long-presses a row and drops it just above another. */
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

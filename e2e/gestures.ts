import type { Locator } from '@playwright/test';

/** A long press lifts a row; it is dropped right above another one. */
export async function drag(row: Locator, above: Locator) {
  const { mouse } = row.page();
  const [from, to] = [await row.boundingBox(), await above.boundingBox()];
  await mouse.move(from!.x + 5, from!.y + 5);
  await mouse.down();
  await row.page().waitForTimeout(400);
  await mouse.move(to!.x + 5, to!.y - 12, { steps: 12 });
  await row.page().waitForTimeout(200);
  await mouse.up();
}

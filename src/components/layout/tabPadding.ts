export const DEFAULT_TAB_PADDING = 14;

/** Candidates, nearest to the default first. */
const PADDINGS = [14, 13, 15, 12, 16, 11, 17, 10, 18, 9, 19, 8, 20, 22, 24, 26, 28, 32, 36];

/** How many points of a clipped label must be visible, and hidden, for the clipping to be noticed. */
const PEEK = 16;

function cutsLabel(labelWidths: number[], barWidth: number, padding: number) {
  let start = padding;
  for (const width of labelWidths) {
    if (start + PEEK <= barWidth && barWidth <= start + width - PEEK) return true;
    start += width + 2 * padding;
  }
  return false;
}

/** The label padding at which all tabs fit, or else at which the bar's edge visibly clips a label. */
export function tabPadding(labelWidths: number[], barWidth: number) {
  const total = labelWidths.reduce((sum, width) => sum + width, 0);
  const filling = Math.floor((barWidth - total) / labelWidths.length / 2);
  if (filling >= 8) return filling;
  return PADDINGS.find((padding) => cutsLabel(labelWidths, barWidth, padding)) ?? DEFAULT_TAB_PADDING;
}

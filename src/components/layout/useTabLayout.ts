import { useRef, useState } from 'react';
import { DEFAULT_TAB_PADDING, tabPadding } from './tabPadding';

export type TabBox = { center: number; width: number };

/** Tabs share the bar's width as long as each gets this much. */
const MIN_SHARE = 110;

const sideBySide = (widths: number[]): TabBox[] =>
  widths.map((width, index) => ({
    width,
    center: widths.slice(0, index).reduce((sum, before) => sum + before, width / 2),
  }));

/** Where the tabs lie. A scrolling bar is spaced to show that more follow, once each label has reported its width. */
export function useTabLayout(titles: string[], barWidth: number) {
  const measured = useRef(new Map<string, number>());
  const [widths, setWidths] = useState<ReadonlyMap<string, number>>();

  function onLabelWidth(title: string, width: number) {
    // A hidden screen measures 0.
    if (!width || measured.current.get(title) === width) return;
    measured.current.set(title, width);
    // One render for all labels.
    if (titles.every((one) => measured.current.has(one))) setWidths(new Map(measured.current));
  }

  const labelWidths = titles.map((title) => widths?.get(title) ?? 0);
  const padding = widths ? tabPadding(labelWidths, barWidth) : DEFAULT_TAB_PADDING;
  const scrolls = titles.length * MIN_SHARE > barWidth;
  const tabs = scrolls
    ? widths && sideBySide(labelWidths.map((width) => width + 2 * padding))
    : sideBySide(titles.map(() => barWidth / titles.length));
  return { scrolls, padding, tabs, onLabelWidth };
}

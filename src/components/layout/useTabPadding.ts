import { useRef, useState } from 'react';
import { DEFAULT_TAB_PADDING, tabPadding } from './tabPadding';

/** Pads the tabs of a scrolling bar so that a clipped label hints at more. Each label reports its width. */
export function useTabPadding(titles: string[], barWidth: number) {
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
  return { padding, onLabelWidth };
}

import { ShareInput, SwitchBar } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { MarkingDraft } from './marking';

type Props = { value: MarkingDraft; onChange: (value: MarkingDraft) => void };

export function MarkingFields({ value, onChange }: Props) {
  const { markupPrice, markdownPrice } = language.modPOS;
  const isFixed = value.kind === 3;
  return (
    <>
      <SwitchBar
        bars={[markupPrice, markdownPrice]}
        index={value.isLower ? 1 : 0}
        onChange={(index, byUser) => byUser && onChange({ ...value, isLower: index === 1 })}
      />
      <ShareInput
        hasTextToggle
        isShareOnly={isFixed}
        title={value.isLower ? markdownPrice : markupPrice}
        value={value.amount}
        onChange={(amount) => onChange({ ...value, amount })}
        isPercentage={value.kind !== 1}
        onSwitch={(isShare) => onChange({ ...value, kind: isFixed ? 3 : isShare ? 2 : 1, amount: 0 })}
      />
    </>
  );
}

import { useRef, useState } from 'react';
import { GET_REFERRAL_ACTION } from '@/actions/ServiceFacade';
import { Input } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { value: string; onChangeText: (code: string) => void };
type Result = Awaited<ReturnType<typeof GET_REFERRAL_ACTION>>;

export function PromoField({ value, onChangeText }: Props) {
  const [referral, setReferral] = useState<Result | null>(null);
  const asked = useRef('');

  async function lookUp(code: string) {
    if (code === asked.current) return;
    asked.current = code;
    setReferral(null);
    if (!code) return;
    const result = await GET_REFERRAL_ACTION(code);
    if (asked.current === code) setReferral(result);
  }

  // A failure without error details is a failed request, not a rejected code.
  const isUnknown = referral?.status === false && Object.keys(referral.data).length > 0;
  return (
    <Input
      title={language.promoCode}
      value={value}
      onChangeText={onChangeText}
      onEndEditing={(_submitted, code) => void lookUp(code.trim())}
      desc={referral?.status ? `${language.promoCodeFrom} ${referral.data.name}` : undefined}
      errMsg={isUnknown && language.promoCodeUnknown}
    />
  );
}

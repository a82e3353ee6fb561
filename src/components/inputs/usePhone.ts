import { useEffect, useEffectEvent, useState } from 'react';
import { plainPhone } from './typed';

// The numbering plans of the world are heavy: they load once a number is edited, or comes from abroad.
const loadRules = () => import('./phone');

const HOME = 'ID';
const HOME_CODE = '+62';

/** The number of a phone field as it is shown, and the country whose flag stands beside it. */
export function usePhone(value: string | null | undefined, onChange?: (phone: string) => void) {
  const [rules, setRules] = useState<Awaited<ReturnType<typeof loadRules>>>();
  const [country, setCountry] = useState(HOME);
  const dialCode = rules?.dialCodeOf(country) ?? HOME_CODE;
  const [text, setText] = useState(value || dialCode);
  const [followed, setFollowed] = useState(value);
  if (followed !== value) {
    setFollowed(value);
    if (value !== plainPhone(text)) setText(value || dialCode);
  }

  const load = async () => setRules(await loadRules());

  const showFlag = useEffectEvent((loaded: typeof rules) => {
    setRules(loaded);
    setCountry(loaded?.readPhone(value ?? '', country).country ?? country);
  });
  const isForeign = Boolean(value?.startsWith('+') && !value.startsWith(HOME_CODE));
  useEffect(() => {
    if (isForeign) void loadRules().then((loaded) => showFlag(loaded));
  }, [isForeign]);

  /** Takes a typed number and answers how it is shown. */
  function type(typed: string, chosen = country) {
    const read = rules?.readPhone(typed, chosen) ?? { shown: typed, country: chosen };
    setText(read.shown);
    setCountry(read.country);
    onChange?.(plainPhone(typed));
    return read.shown;
  }

  return { text, country, load, type };
}

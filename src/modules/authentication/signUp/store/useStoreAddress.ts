import { useEffect, useState } from 'react';
import { CHECK_STORE_URL_ACTION } from '@/actions/ServiceFacade';

type Answer = { address: string; isFree: boolean; suggestions: string[] };

/** The address of a new store, and what the service says about the one that stands there now. */
export function useStoreAddress() {
  const [address, setAddress] = useState('');
  const [answer, setAnswer] = useState<Answer>();
  useEffect(() => {
    if (!address) return undefined;
    let isLatest = true;
    const timer = setTimeout(async () => {
      const { status, data } = await CHECK_STORE_URL_ACTION({ url_id: address });
      // Without suggestions it is no refusal but a lost question.
      if (isLatest && (status || data.url_suggestion)) {
        setAnswer({ address, isFree: status, suggestions: data.url_suggestion ?? [] });
      }
    }, 300);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [address]);
  const known = answer?.address === address ? answer : undefined;
  return {
    address,
    setAddress,
    isFree: known?.isFree ?? false,
    isTaken: known?.isFree === false,
    suggestions: known?.suggestions ?? [],
  };
}

import { useEffect, useState } from 'react';
import { CHECK_STORE_URL_ACTION } from '@/actions/ServiceFacade';

const DEBOUNCE = 300;

type Check = { address: string; isFree: boolean; isTaken: boolean; suggestions: string[] };

/** A new store's URL id and its availability. "Taken" stays until the next response. */
export function useStoreAddress() {
  const [address, setAddress] = useState('');
  const [check, setCheck] = useState<Check>();
  useEffect(() => {
    if (!address) return undefined;
    let isLatest = true;
    const timer = setTimeout(async () => {
      const { status, data, body } = await CHECK_STORE_URL_ACTION({ url_id: address });
      if (!isLatest) return;
      // A failure without `error` never reached the service, so availability is unknown.
      const isTaken = !status && Boolean(body.error);
      setCheck({ address, isFree: status, isTaken, suggestions: data.url_suggestion ?? [] });
    }, DEBOUNCE);
    return () => {
      isLatest = false;
      clearTimeout(timer);
    };
  }, [address]);
  return {
    address,
    setAddress(next: string) {
      setAddress(next);
      if (!next) setCheck(undefined);
    },
    isFree: check?.address === address && check.isFree,
    isTaken: check?.isTaken ?? false,
    suggestions: check?.suggestions ?? [],
  };
}

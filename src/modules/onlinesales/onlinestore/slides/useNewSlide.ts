import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  DISCARD_SITE_SLIDE_ACTION,
  GET_SITE_ACTION,
  sendPhoto,
  type SiteRecord,
  type SiteSlide,
} from '@/actions/ServiceFacade';
import { useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedPhoto } from '@/platform/media';
import { pinStore } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import { sameId } from '@/utils/values';

/**
 * The slide that a form makes. It is created, and goes live, as soon as its picture is uploaded, so it is removed
 * again when the form is left without a save.
 */
export function useNewSlide() {
  const { addListener } = useStack('ONLINE_STORE_NAVIGATOR');
  const [inStore] = useState(pinStore);
  const [slide, setSlide] = useState<SiteSlide>();
  const isKept = useRef(false);
  const hasLeft = useRef(false);

  const discard = ({ id }: SiteSlide) => void inStore(() => DISCARD_SITE_SLIDE_ACTION(id));
  const leave = useEffectEvent(() => {
    hasLeft.current = true;
    if (slide && !isKept.current) discard(slide);
  });
  useEffect(() => addListener('beforeRemove', () => leave()), [addListener]);

  return {
    slide,
    async upload(photo: PickedPhoto) {
      const before = await inStore(() => GET_SITE_ACTION());
      if (hasLeft.current) return;
      if (!before.status) return toast.error(language.notReadAgain);
      const others = before.data.slides ?? [];
      const sent = await inStore(() => sendPhoto<SiteRecord>('SITE_SLIDE_UPLOAD', photo));
      // After a lost response, the slide may exist all the same.
      const site = sent ?? (await inStore(() => GET_SITE_ACTION())).data;
      const made = site.slides?.findLast(({ id }) => !others.some((other) => sameId(other.id, id)));
      if (made && hasLeft.current) return discard(made);
      setSlide(made);
    },
    /** Wraps the save, which keeps the slide. */
    async keep<Result extends { status: boolean; isUncertain?: boolean }>(save: () => Promise<Result>) {
      isKept.current = true;
      const result = await save();
      isKept.current = result.status || Boolean(result.isUncertain);
      if (slide && hasLeft.current && !isKept.current) discard(slide);
      return result;
    },
  };
}

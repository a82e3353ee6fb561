import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';
import { onBackKey } from './backKey';
import { GAP, isAbove, type FloatingProps } from './floatingPlace';

/** What hangs on a control and lies over whatever is next to it. The focus stays on the control. */
export function Floating(props: FloatingProps) {
  const { anchor, onClose, children } = props;
  const content = useRef<View>(null);
  const [box, setBox] = useState<DOMRect>();
  const close = useEffectEvent(onClose);

  useLayoutEffect(() => {
    const follow = () => setBox(element(anchor.current)?.getBoundingClientRect());
    follow();
    window.addEventListener('scroll', follow, true);
    window.addEventListener('resize', follow);
    return () => {
      window.removeEventListener('scroll', follow, true);
      window.removeEventListener('resize', follow);
    };
  }, [anchor]);

  useEffect(() => {
    const pressed = ({ target }: Event) => {
      const isInside = [content, anchor].some(({ current }) => element(current)?.contains(target as Node));
      if (!isInside) close();
    };
    document.addEventListener('pointerdown', pressed, true);
    const leaveBackKey = onBackKey(() => {
      close();
      return true;
    });
    return () => {
      document.removeEventListener('pointerdown', pressed, true);
      leaveBackKey();
    };
  }, [anchor]);

  if (!box) return null;
  const place = isAbove(box, window.innerHeight, props)
    ? { bottom: window.innerHeight - box.top + GAP }
    : { top: box.bottom + GAP };
  return createPortal(
    <View ref={content} {...keepsFocus} style={[overAll, { left: box.left, width: box.width }, place]}>
      {children}
    </View>,
    document.body,
  );
}

const element = (view: View | null) => view as unknown as HTMLElement | null;

// A press takes the focus along before it counts: the control would close its list and the press meet nothing.
const keepsFocus = { onMouseDown: (event: Event) => event.preventDefault() } as object;

const overAll = { position: 'fixed', zIndex: 10000 } as object;

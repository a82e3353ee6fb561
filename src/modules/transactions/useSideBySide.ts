import { useState } from 'react';

/** Lets several things run at once, such as uploads, and tells while one of them is under way. */
export function useSideBySide() {
  const [underWay, setUnderWay] = useState(0);
  async function run(step: () => Promise<unknown>) {
    setUnderWay((count) => count + 1);
    try {
      await step();
    } finally {
      setUnderWay((count) => count - 1);
    }
  }
  return [run, underWay > 0] as const;
}

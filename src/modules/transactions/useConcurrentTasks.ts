import { useState } from 'react';

/** Runs tasks such as uploads concurrently, and reports whether any is still running. */
export function useConcurrentTasks() {
  const [runningCount, setUnderWay] = useState(0);
  async function run(step: () => Promise<unknown>) {
    setUnderWay((count) => count + 1);
    try {
      await step();
    } finally {
      setUnderWay((count) => count - 1);
    }
  }
  return [run, runningCount > 0] as const;
}

import { useState } from 'react';

/** Runs tasks such as uploads concurrently, and reports whether any is still running. */
export function useConcurrentTasks() {
  const [runningCount, setRunningCount] = useState(0);
  async function run(step: () => Promise<unknown>) {
    setRunningCount((count) => count + 1);
    try {
      await step();
    } finally {
      setRunningCount((count) => count - 1);
    }
  }
  return [run, runningCount > 0] as const;
}

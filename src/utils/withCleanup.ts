/** `try`/`finally` for components and hooks: React Compiler skips a function that contains one. */
export async function withCleanup(task: () => unknown, cleanup: () => void) {
  try {
    await task();
  } finally {
    cleanup();
  }
}

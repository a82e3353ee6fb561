let isRunning = false;

/** Runs navigation that a screen decides itself, as after a save, so that nobody is asked about changes. */
export function asOwnStep(step: () => unknown) {
  isRunning = true;
  try {
    step();
  } finally {
    isRunning = false;
  }
}

export const isOwnStep = () => isRunning;

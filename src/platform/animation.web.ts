/** Whether animations can run beside the script. */
export const nativeDriver = false;

/** Whether flags can be written as characters. */
export const hasFlags = () => true;

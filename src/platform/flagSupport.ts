/** Whether flag emoji render. */
export const hasFlags = () => true;

/** The value for `useNativeDriver`. */
export const nativeDriver = true;

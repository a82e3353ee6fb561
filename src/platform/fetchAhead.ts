/** Gets what will be asked for soon; a device has it all. */
export const fetchAhead = (_loads: (() => Promise<unknown>)[]): void => undefined;

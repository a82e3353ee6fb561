export function weigh(script: string): [owner: string, bytes: number][];

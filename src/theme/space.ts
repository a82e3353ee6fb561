import type { ViewStyle } from 'react-native';

export const SPACE = { xs: 4, s: 8, m: 12, l: 16, xl: 24 } as const;

export const SHADOW: Record<'soft' | 'card' | 'raised' | 'upward', ViewStyle> = {
  soft: { boxShadow: '0px 1px 3px rgba(39, 39, 39, 0.10)' },
  card: { boxShadow: '0px 2px 8px rgba(39, 39, 39, 0.10)' },
  raised: { boxShadow: '0px 6px 20px rgba(39, 39, 39, 0.16)' },
  upward: { boxShadow: '0px -2px 8px rgba(39, 39, 39, 0.08)' },
};

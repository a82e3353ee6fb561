import { LinearGradient } from 'expo-linear-gradient';
import { BLUE_LIGHT, PRIMARY_COLOR } from '@/theme';

/** The ground on which a summary of sales stands. */
export const SaleSummary = () => <LinearGradient colors={[BLUE_LIGHT, PRIMARY_COLOR]} style={{ flex: 1 }} />;

import { LinearGradient } from 'expo-linear-gradient';
import { BLUE_LIGHT, PRIMARY_COLOR } from '@/theme';

/** The gradient background of a sales summary. */
export const SaleSummary = () => <LinearGradient colors={[BLUE_LIGHT, PRIMARY_COLOR]} style={{ flex: 1 }} />;

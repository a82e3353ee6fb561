export { screen, type Screen } from '@/components/layout/screen';

export { later, screen, type Screen } from '@/components/layout/screen';

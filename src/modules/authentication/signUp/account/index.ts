export { Button as ButtonWithLoading } from '@/components/SharedComponents';
export { IndeterminateProgressBar } from './IndeterminateProgressBar';

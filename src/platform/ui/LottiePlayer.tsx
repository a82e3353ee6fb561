import LottieView, { type AnimationObject } from 'lottie-react-native';

type Props = { source: AnimationObject; size: number; loop?: boolean };

export const LottiePlayer = ({ source, size, loop = true }: Props) => (
  <LottieView source={source} autoPlay loop={loop} style={{ width: size, height: size }} />
);

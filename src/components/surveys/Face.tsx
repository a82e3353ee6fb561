/*
 * Draws the animation for an emoji name, looked up first by survey and then by name, since
 * `emoji-happy` and `emoji-meh` look different in the two surveys.
 */
import type { AnimationObject } from 'lottie-react-native';
import * as faces from '@/assets/faces';
import { LottieAnimation } from '../media/LottieAnimation';

/** Maps the service's emoji names to animations, for each survey. */
const sets: Record<string, Record<string, AnimationObject>> = {
  satisfaction: {
    'emoji-crying': faces.LOTTIE_CRY_CSAT,
    'emoji-amaze': faces.LOTTIE_AMAZE_CSAT,
    'emoji-happy': faces.LOTTIE_HAPPY_CSAT,
    'emoji-meh': faces.LOTTIE_MEH_CSAT,
  },
  promotor: {
    'emoji-crying': faces.LOTTIE_CRY_CSAT,
    'emoji-angel': faces.LOTTIE_ANGEL,
    'emoji-happy': faces.LOTTIE_SMILE_CSAT,
    'emoji-meh': faces.LOTTIE_MEH,
    'emoji-heart-eyes': faces.LOTTIE_AMAZE_CSAT,
  },
};

/**
 * `name` is a plain string, so the compiler doesn't catch one that its survey lacks.
 * `emoji-amaze`, for example, exists for `satisfaction` but gives an undefined source for
 * `promotor`.
 */
export type FaceProps = { survey: 'satisfaction' | 'promotor'; name: string; size: number };

export const Face = ({ survey, name, size }: FaceProps) => (
  <LottieAnimation source={sets[survey]?.[name]} size={size} />
);

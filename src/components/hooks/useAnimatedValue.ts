import { useState } from 'react';
import { Animated } from 'react-native';

/** An `Animated.Value` that is stable across renders. */
export const useAnimatedValue = (initial: number) => useState(() => new Animated.Value(initial))[0];

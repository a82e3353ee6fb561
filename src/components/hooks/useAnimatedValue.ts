import { useState } from 'react';
import { Animated } from 'react-native';

/** A value to animate that lives as long as its component. */
export const useAnimatedValue = (initial: number) => useState(() => new Animated.Value(initial))[0];

import type { StackNavigationOptions } from '@react-navigation/stack';

/** The new screen slides in from the right and back the same way. */
export const transitionConfig: StackNavigationOptions = {
  gestureDirection: 'horizontal',
  cardStyleInterpolator: ({ current, layouts }) => ({
    cardStyle: {
      transform: [
        {
          translateX: current.progress.interpolate({
            inputRange: [0, 1],
            outputRange: [layouts.screen.width, 0],
          }),
        },
      ],
    },
  }),
};

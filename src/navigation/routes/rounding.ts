import { screen } from '../screen';
import { makeStack } from '../table';

export type RoundingRoutes = {
  ROUNDING_SIMULATION_SCREEN: undefined;
};

export const RoundingNavigator = makeStack<RoundingRoutes>({
  ROUNDING_SIMULATION_SCREEN: {
    screen: screen(() => import('@/modules/settings/rounding/RoundingSimulation'), 'RoundingSimulation'),
    header: 'form',
    title: 'modSetting.roundSim',
  },
});

import type { FranchiseOutletRecord } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';

export const outletTitle = ({ name, city_name }: FranchiseOutletRecord) =>
  name ? [name, city_name].filter(Boolean).join(' - ') : language.modFranchise.editOutlet;

export const openOutlet = (dataOutlet: FranchiseOutletRecord) =>
  NavigationService.navigate('OUTLETS_FRANCHISOR_NAVIGATOR', {
    screen: 'EDIT_OUTLETS_FRANCHISOR_SCREEN',
    params: { title: outletTitle(dataOutlet), dataOutlet },
  });

import { screen, TabShell } from '@/components/SharedComponents';
import { language } from '@/languages';

const myFranchise = screen(() => import('./MyFranchise'), 'MyFranchiseScreen');
const marketing = screen(() => import('./FranchiseMaterials'), 'FranchiseMaterialMarketingScreen');
const training = screen(() => import('./FranchiseMaterials'), 'FranchiseMaterialTrainingScreen');

export const Franchise = () => (
  <TabShell
    tabs={[
      { name: 'MY_FRANCHISE_SCREEN', title: language.myfranchise, screen: myFranchise },
      { name: 'FRANCHISE_MATERIAL_MARKETING_SCREEN', title: language.materialMarketing, screen: marketing },
      { name: 'FRANCHISE_MATERIAL_TRAINING_SCREEN', title: language.materialTraining, screen: training },
    ]}
  />
);

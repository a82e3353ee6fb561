import {
  ModalInfo,
  ModalUserExperience,
  ModalUserNetPromotor,
  ModalUserSatisfaction,
  SideButton,
} from '@/components/SharedComponents';
import { config } from '@/services/config';

const campaign = (id: number, content: string) => ({
  id,
  content,
  status: 'O',
  end_date: '2999-12-31',
  is_repeat: 1 as const,
  dont_show_again: 1 as const,
  image_md: `${config.BASE_URL}/pictures/logo/promo-${id}.svg?name=Promo`,
  button_name: 'Lihat promo',
});

/** Dialogs that the app opens by itself. The net promoter survey can be opened only here. */
export const SurveysShown = () => (
  <>
    <SideButton title="ModalUserSatisfaction" onPress={ModalUserSatisfaction.show} />
    <SideButton title="ModalUserExperience" onPress={ModalUserExperience.show} />
    <SideButton title="ModalUserNetPromotor" onPress={ModalUserNetPromotor.show} />
    <SideButton
      title="ModalInfo: NV"
      onPress={() => ModalInfo.show({ type: 'NV', data: { store_version: '2.10.3' } })}
    />
    <SideButton
      title="ModalInfo: NVI"
      onPress={() => ModalInfo.show({ type: 'NVI', data: { store_version: '2.10.3' } })}
    />
    <SideButton
      title="ModalInfo: CM"
      onPress={() =>
        ModalInfo.show({
          type: 'CM',
          data: [campaign(901, 'Diskon 50% biaya QRIS sampai akhir bulan'), campaign(902, 'Undang teman')],
        })
      }
    />
    <ModalUserNetPromotor />
  </>
);

import { Image } from 'expo-image';
import { closeThen, ModalOptions as OptionSheet } from '@/components/SharedComponents';
import { language } from '@/languages';
import { IcCopy } from '@/theme';
import { copyProducts } from './moves';

type Props = { isVisible?: boolean; onClose?: () => void };

export const ModalOptions = ({ isVisible, onClose }: Props) => (
  <OptionSheet
    fitsContent
    isVisible={isVisible}
    onClose={onClose}
    options={[
      {
        option: language.copyProduct,
        icon: { customIcon: () => <Image source={IcCopy} style={{ width: 22, height: 22 }} /> },
        handler: () => closeThen(onClose, copyProducts, 500),
      },
    ]}
  />
);

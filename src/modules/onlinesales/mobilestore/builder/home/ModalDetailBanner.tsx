import { Text } from 'react-native';
import type { MobileBannerDetail } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { Slides } from '../kit/Slides';
import type { OpeningProps } from '../kit/useRecordDialog';
import { SectionPreview } from './SectionPreview';

export function ModalDetailBanner(props: OpeningProps<MobileBannerDetail>) {
  const pictures = (props.record?.banners ?? []).map(({ photo_url }) => photo_url);
  const isEmpty = pictures.length === 0;
  return (
    <SectionPreview {...props} kind="BN" isEmpty={isEmpty}>
      {isEmpty ? (
        <Text style={TextStyles.regularGreyDark}>{language.not_found}</Text>
      ) : (
        <Slides pictures={pictures} ratio={0.5} />
      )}
    </SectionPreview>
  );
}

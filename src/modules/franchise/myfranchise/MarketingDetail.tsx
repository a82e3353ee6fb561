import { Input, Page, useParams, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PictureGrid } from '../PictureGrid';

export function FranchiseDetailMaterialMarketingScreen() {
  const { item } = useParams('FRANCHISE_OUTLET_NAVIGATOR', 'FRANCHISE_DETAIL_MATERIAL_MARKETING_SCREEN');
  const stack = useStack('FRANCHISE_OUTLET_NAVIGATOR');
  const pictures = item.media ?? [];
  return (
    <Page>
      <Input multiline readOnly title={language.materialTitle} value={item.title} />
      <Input multiline readOnly title={language.contentText} value={item.content ?? ''} style={high} />
      <Input multiline readOnly title={language.notes} value={item.notes ?? ''} style={high} />
      <PictureGrid
        pictures={pictures}
        onPress={(index) =>
          stack.navigate('FRANCHISE_PREVIEW_MEDIA_SCREEN', {
            item: { source: { uri: pictures[index]!.media } },
          })
        }
      />
    </Page>
  );
}

const high = { minHeight: 80 };

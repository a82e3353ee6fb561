import { StyleSheet, Text, View } from 'react-native';
import type { MobileLookbookDetail } from '@/actions/ServiceFacade';
import { ImageScale } from '@/components/SharedComponents';
import { SPACE, TextStyles } from '@/theme';
import { img_empty_other, img_empty_product } from '../kit/looks';
import type { OpeningProps } from '../kit/useRecordDialog';
import { SectionPreview } from './SectionPreview';

export const ModalDetailLookBook = (props: OpeningProps<MobileLookbookDetail>) => (
  <SectionPreview {...props} kind="LB">
    <ImageScale source={{ uri: props.record?.photo_md || img_empty_other }} ratio={0.5} />
    <View style={styles.products}>
      {props.record?.relateds?.map(({ id, product_id, name, product_group_name, photo_md }) => (
        <View key={id || product_id} style={styles.product}>
          <ImageScale source={{ uri: photo_md || img_empty_product }} ratio={0.75} />
          {name ? (
            <View>
              <Text numberOfLines={2} style={TextStyles.semiBold}>
                {name}
              </Text>
              <Text style={TextStyles.regularSmallGreyDark}>{product_group_name}</Text>
            </View>
          ) : null}
        </View>
      ))}
    </View>
  </SectionPreview>
);

const styles = StyleSheet.create({
  products: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SPACE.l },
  product: { width: '48%', gap: SPACE.s },
});

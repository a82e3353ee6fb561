import { StyleSheet, Text, View } from 'react-native';
import { GET_BRANCHS_ACTION, type BranchRecord } from '@/actions/ServiceFacade';
import { ListScreen, Row, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_BRANCHS, TextStyles } from '@/theme';
import { isOn } from '@/utils';

export function Branchs() {
  const list = usePagedList(GET_BRANCHS_ACTION, {
    query: { sort_column: 'name', sort_type: 'asc' },
    searchBy: (text) => ({ search_column: 'name', search_text: text }),
    reloadOnFocus: true,
    keepTotal: true,
  });
  const open = (branch: BranchRecord) =>
    NavigationService.navigate('BRANCH_NAVIGATOR', { screen: 'BRANCH_DETAIL_SCREEN', params: { branch } });
  return (
    <ListScreen
      list={list}
      search
      count="branch"
      empty={language.store_no_branchs}
      emptyPicture={IMG_NO_BRANCHS}
      emptySearch={language.search_other_keywords}
      onAdd={() => NavigationService.navigate('BRANCH_NAVIGATOR', { screen: 'BRANCH_FORM_SCREEN' })}
      addLabel="addBranch"
    >
      {(branch) => (
        <Row title={branch.name} image={branch.logo ?? null} onPress={() => open(branch)}>
          <Central label={language.crm_center} on={branch.centralized_crm} />
          <Central label={language.product_price_center} on={branch.centralized_product_price} />
        </Row>
      )}
    </ListScreen>
  );
}

const Central = ({ label, on }: { label: string; on: BranchRecord['centralized_crm'] }) => (
  <View style={styles.line}>
    <Text style={[TextStyles.regularSmallGreyDark, styles.label]}>{label}</Text>
    <Text style={TextStyles.smallSemiBold}>{isOn(on) ? language.yes : language.no}</Text>
  </View>
);

const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: 8 }, label: { flex: 1 } });

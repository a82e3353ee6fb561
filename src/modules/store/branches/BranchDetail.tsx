import { StyleSheet, Text } from 'react-native';
import {
  BRANCH_DELETE_ACTION,
  config,
  GET_BRANCHS_ACTION,
  UPDATE_BRANCH_ACTION,
  type BranchRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  ImageFallback,
  Input,
  Notice,
  Page,
  SwitchLabel,
  useParams,
  useRecord,
  useReturnToList,
  useSavedSettings,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { changing, update } from '@/services/update';
import type { Id } from '@/state/records';
import { TextStyles } from '@/theme';
import { toFlag } from '@/utils';

const readBranch = (id: Id) => readRow(GET_BRANCHS_ACTION, id);

const saveBranch = update(UPDATE_BRANCH_ACTION, {
  read: readBranch,
  values: (branch) => branch,
  body: ({ centralized_crm, centralized_product_price }) => ({
    centralized_crm: toFlag(centralized_crm),
    centralized_product_price: toFlag(centralized_product_price),
  }),
});

/** The switches save on change. */
export function BranchDetail() {
  const toBranches = useReturnToList('BRANCH_SCREEN');
  const { branch } = useParams('BRANCH_NAVIGATOR', 'BRANCH_DETAIL_SCREEN');
  const record = useRecord<BranchRecord>(() => readBranch(branch.id), { key: branch.id });
  const shared = useSavedSettings(record.data, (change) => saveBranch(changing(change), branch.id), {
    delay: 500,
  });

  return (
    <Page record={record}>
      <ImageFallback uri={branch.logo} isShadow style={styles.logo} wrapperStyle={styles.centre} />
      <Text style={[TextStyles.bold2, styles.name]}>{branch.name}</Text>
      <Notice text={language.info_branch} />
      <Input title={language.storeName} value={branch.name} disabled />
      <Input title="URL ID" value={`${branch.url_id}.${config.settings.shopDomain}`} disabled />
      <SwitchLabel label={language.crm_center} {...shared.flag('centralized_crm')} />
      <SwitchLabel label={language.product_price_center} {...shared.flag('centralized_product_price')} />
      <DeleteRecord
        title={language.deleteBranch}
        question={`${language.modGlobal.deleteConfirm} ${branch.name}?`}
        onDelete={() => BRANCH_DELETE_ACTION(branch.id)}
        onDeleted={toBranches}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  logo: { width: 100, height: 100, borderRadius: 50 },
  centre: { alignSelf: 'center' },
  name: { textAlign: 'center' },
});

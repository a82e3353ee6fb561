import { StyleSheet, Text } from 'react-native';
import {
  BRANCH_DELETE_ACTION,
  config,
  GET_BRANCHS_ACTION,
  UPDATE_BRANCH_ACTION,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  ImageFallback,
  Input,
  Notice,
  Page,
  SwitchLabel,
  useParams,
  useReturnToList,
  useSavedSettings,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import { PATIENCE } from '@/services/saves';
import { TextStyles } from '@/theme';
import { toFlag, wait } from '@/utils';

/** The switches save on change. */
export function BranchDetail() {
  const toBranches = useReturnToList('BRANCH_SCREEN');
  const { branch } = useParams('BRANCH_NAVIGATOR', 'BRANCH_DETAIL_SCREEN');
  const shared = useSavedSettings(
    branch,
    ({ centralized_crm, centralized_product_price }) =>
      UPDATE_BRANCH_ACTION(
        {
          centralized_crm: toFlag(centralized_crm),
          centralized_product_price: toFlag(centralized_product_price),
        },
        branch.id,
      ),
    { delay: 500, read: () => readRow(GET_BRANCHS_ACTION(), branch.id) },
  );

  async function remove() {
    // A save would otherwise go to a branch that no longer exists; one that hangs must not prevent the deletion.
    const inStore = pinStore();
    await Promise.race([shared.flush(), wait(PATIENCE)]);
    return inStore(() => BRANCH_DELETE_ACTION(branch.id));
  }

  return (
    <Page>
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
        onDelete={remove}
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

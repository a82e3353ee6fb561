import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GET_PRODUCT_LOYALTY_ACTION } from '@/actions/ServiceFacade';
import {
  FormScreen,
  Icon,
  Input,
  InputList,
  InputListItem,
  InputMultiplier,
  PickSheet,
  ShareInput,
  useDraft,
  useReturnToList,
  useScreen,
  type Draft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { rewardAppearance } from './rewardAppearance';
import { rewardError, type Reward } from './rules';

type Props = {
  type: 'D' | 'P';
  start: Reward;
  onSave: (draft: Draft<Reward>) => Promise<{ status: boolean }>;
  isLocked?: boolean;
  children?: ReactNode;
};

export function RewardForm({ type, start, onSave, isLocked, children }: Props) {
  const toRewards = useReturnToList('LOYALTY_POINT_SCREEN');
  const draft = useDraft(start);
  const { values, set } = draft;
  const { isPercentage, discount_rate, discount_amount } = values;
  const { modSetting } = language;
  const { sideMargin } = useScreen();
  return (
    <FormScreen
      isLocked={isLocked}
      question={modSetting.confirmSavePoint}
      check={() => rewardError(type, values)}
      onSave={() => onSave(draft)}
      onSaved={toRewards}
    >
      <View style={[styles.banner, { backgroundColor: grounds[type], marginHorizontal: -16 - sideMargin }]}>
        <Icon size={90} {...rewardAppearance[type]} container={styles.picture} />
      </View>
      <InputMultiplier
        whole
        title={modSetting.totalPoint}
        minNumber={0}
        disabled={isLocked}
        {...draft.text('redeemed_points')}
      />
      {type === 'D' ? (
        <>
          <ShareInput
            hasTextToggle
            title={language.earnedDisc}
            disabled={isLocked}
            isPercentage={isPercentage}
            onSwitch={(next) =>
              set({ isPercentage: next, discount_rate: 0, discount_amount: 0, max_discount_amount: 0 })
            }
            value={isPercentage ? discount_rate : discount_amount}
            onChange={(value) => set(isPercentage ? { discount_rate: value } : { discount_amount: value })}
          />
          {isPercentage && (
            <Input
              decimal
              currency
              title={language.maxDiscAmount}
              disabled={isLocked}
              {...draft.text('max_discount_amount')}
            />
          )}
        </>
      ) : (
        <>
          <FreeProduct product={values.product} onPick={(product) => set({ product })} disabled={isLocked} />
          <InputMultiplier
            whole
            title={modSetting.qtyProd}
            minNumber={1}
            disabled={isLocked}
            {...draft.text('qty')}
          />
        </>
      )}
      {children}
    </FormScreen>
  );
}

type ProductProps = Pick<Reward, 'product'> & {
  onPick: (product: NonNullable<Reward['product']>) => void;
  disabled?: boolean;
};

function FreeProduct({ product, onPick, disabled }: ProductProps) {
  const [isPicking, setPicking] = useState(false);
  return (
    <>
      <InputList
        title={language.modSetting.earnedProdSingular}
        placeholder={language.modGlobal.chooseProduct}
        disabled={disabled}
        value={product && { id: product.id, value: product.name }}
        onPress={() => setPicking(true)}
      />
      <PickSheet
        isVisible={isPicking}
        onClose={(found) => {
          setPicking(false);
          if (found) onPick({ id: found.product_id, name: found.name || found.title || '' });
        }}
        action={GET_PRODUCT_LOYALTY_ACTION}
        query={{ sort_column: 'name', sort_type: 'asc', per_page: 10, page: 1 }}
      >
        {({ name, title }, pick) => <InputListItem value={name || title} onPress={pick} />}
      </PickSheet>
    </>
  );
}

const grounds = { D: '#FEE8E6', P: '#E9FBE9' };

const styles = StyleSheet.create({
  banner: { alignItems: 'center', marginTop: -16, padding: 24 },
  picture: { width: 100, height: 100 },
});

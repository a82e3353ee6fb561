import { useState } from 'react';
import {
  GET_LOYALTY_POINT_ACTION,
  GET_LOYALTY_POINT_REDEEM_ACTION,
  UPDATE_USE_LOYALTY_POINT_REDEEM_ACTION,
  type LoyaltyRewardRecord,
  type LoyaltyRuleRecord,
} from '@/actions/ServiceFacade';
import {
  Icon,
  ListScreen,
  ModalOptions,
  EmptyOrError,
  Row,
  SwitchLabel,
  usePagedList,
  useRecord,
  useMay,
  useSavedSettings,
} from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { changing, update } from '@/services/update';
import { IMG_LOYALTY, PRIMARY_COLOR } from '@/theme';
import { rewardAppearance } from './rewardAppearance';
import { isAmountReward } from './rules';

export function LoyaltyRewards() {
  const list = usePagedList(GET_LOYALTY_POINT_REDEEM_ACTION, { reloadOnFocus: true });
  const may = useMay('loyalty_point');
  const mayOpen = may('show') || may('update');
  const [isAdding, setAdding] = useState(false);
  const { loyalty, modGlobal } = language;

  const open = (data: LoyaltyRewardRecord) =>
    NavigationService.navigate('LOYALTY_POINT_NAVIGATOR', {
      screen: 'LOYALTY_POINT_DETAIL_SCREEN',
      params: { data, title: data.type_name ?? '' },
    });
  const add = (type: 'D' | 'P', title: string) => ({
    option: title,
    icon: rewardAppearance[type],
    handler: () => {
      setAdding(false);
      NavigationService.navigate('LOYALTY_POINT_NAVIGATOR', {
        screen: 'LOYALTY_POINT_FORM_SCREEN',
        params: { type, title },
      });
    },
  });

  return (
    <>
      <ListScreen
        list={list}
        empty={loyalty.noRewards}
        emptyPicture={IMG_LOYALTY}
        top={<InUse disabled={!may('update')} />}
        onAdd={may('update') ? () => setAdding(true) : undefined}
        addLabel="loyalty.addReward"
      >
        {(reward) => (
          <Row
            title={nameOf(reward)}
            subtitle={counted(reward.redeemed_points, 'modGlobal.point')}
            left={<Icon size={20} {...rewardAppearance[reward.type]} />}
            right={
              mayOpen && <Icon name={may('update') ? 'edit-2' : 'chevron-right'} color={PRIMARY_COLOR} />
            }
            onPress={mayOpen ? () => open(reward) : undefined}
          />
        )}
      </ListScreen>
      <ModalOptions
        fitsContent
        isVisible={isAdding}
        onClose={() => setAdding(false)}
        title={loyalty.addReward}
        options={[add('D', modGlobal.discount), add('P', language.modSetting.earnedProdSingular)]}
      />
    </>
  );
}

function nameOf({ type, qty, product_name, ...discount }: LoyaltyRewardRecord) {
  if (type === 'P') return `${language.free} ${qty} ${product_name ?? '-'}`;
  const { fdiscount_amount, discount_rate } = discount;
  return `${language.discount} ${isAmountReward(discount) ? fdiscount_amount : `${discount_rate} %`}`;
}

const saveInUse = update(UPDATE_USE_LOYALTY_POINT_REDEEM_ACTION, {
  read: () => GET_LOYALTY_POINT_ACTION(),
  values: ({ use_new_version_lpoint }) => ({ use_new_version_lpoint }),
});

/** The switch that turns rewards on or off. */
function InUse({ disabled }: { disabled: boolean }) {
  const rules = useRecord<LoyaltyRuleRecord>(GET_LOYALTY_POINT_ACTION, { onFocus: true });
  const saved = useSavedSettings(rules.data, (change) => saveInUse(changing(change)));
  const flag = saved.flag('use_new_version_lpoint');
  if (rules.phase === 'failed')
    return <EmptyOrError text={language.loadFailed} onRetry={() => void rules.reload()} />;
  return (
    <SwitchLabel
      label={language.loyalty.rewardsInUse}
      {...flag}
      disabled={disabled || flag.disabled}
      style={{ marginBottom: 12 }}
    />
  );
}

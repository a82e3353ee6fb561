import { useState } from 'react';
import { GET_PRODUCT_UNIT_ACTION, GET_PRODUCT_UNIT_SETTING_ACTION } from '@/actions/ServiceFacade';
import { Icon, ListScreen, useRecord, useStack } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { IMG_NO_PRODUCT } from '@/theme';
import { PartHead } from '../../PartHead';
import { usePartList } from '../../usePartList';
import { isBaseUnit } from './baseUnit';
import { UnitCard } from './UnitCard';
import { UnitSetting } from './UnitSetting';

export function Unit() {
  const { product, list } = usePartList(GET_PRODUCT_UNIT_ACTION, { reloadOnFocus: true });
  const setting = useRecord(() => GET_PRODUCT_UNIT_SETTING_ACTION({ product_id: product.id }), {
    onFocus: true,
  });
  const { navigate } = useStack('PRODUCT_NAVIGATOR');
  const [isSetting, setSetting] = useState(false);

  function refresh() {
    list.refresh();
    void setting.reload();
  }

  return (
    <>
      <ListScreen
        list={{ ...list, refresh }}
        top={
          <PartHead
            title={language.unit_product}
            count={counted(list.total, 'unit')}
            action={<Icon name="more-vertical" label="unit_setting" onPress={() => setSetting(true)} />}
          />
        }
        empty={language.unit_product_not_yet}
        emptyPicture={IMG_NO_PRODUCT}
        onAdd={() => navigate('ADD_UNIT_SCREEN', { productId: product.id })}
      >
        {(card) => (
          <UnitCard
            list={list}
            card={card}
            onPress={(item) =>
              navigate('EDIT_UNIT_SCREEN', {
                productId: product.id,
                item,
                isBase: isBaseUnit(item, card.uoms, product.uom),
              })
            }
          />
        )}
      </ListScreen>
      <UnitSetting
        isVisible={isSetting}
        onClose={() => setSetting(false)}
        productId={product.id}
        setting={setting}
      />
    </>
  );
}

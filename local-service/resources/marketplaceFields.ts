import type { Row } from '../engine/types';

/** The fields in one marketplace's responses; stored records have those of all five. */
export type Fields = {
  shop: string;
  order: string;
  detail?: string;
  line: string;
  product: string;
  reason?: string;
};

const SHOP = 'id shop_name photo';
const ORDER =
  'id invoice_num status status_desc status_save order_id_zemtak invoice_zemtak status_code_zemtak';
const LINE = 'name sku price status_pair type';
const PRODUCT = 'id type name photo_md qty sku';

export const FIELDS = {
  tokopedia: {
    shop: `${SHOP} shop_id status total_products`,
    order: `${ORDER} order_no_tokopedia merchant_tokopedia_id status_code_tokopedia logo shop_name is_request_cancel buy_date`,
    line: `${LINE} qty pictures product_id_tokopedia`,
    product: `${PRODUCT} fsell_price_pos fprice`,
    reason: 'code description',
  },
  shopee: {
    shop: `${SHOP} shop_id status total_of_product`,
    order: `${ORDER} shop_id status_code_shopee logo shopee_shop_name is_request_cancel buy_date_formatted`,
    line: `${LINE} qty pictures product_id_shopee`,
    product: `${PRODUCT} fsell_price_pos fprice`,
  },
  lazada: {
    shop: SHOP,
    order: `${ORDER} order_no_lazada seller_lazada_id buy_date`,
    line: `${LINE} qty pictures product_id stock`,
    product: `${PRODUCT} sell_price`,
    reason: 'id name',
  },
  blibli: {
    shop: SHOP,
    order: `${ORDER} merchant_blibli_id buy_date`,
    line: `${LINE} qty pictures product_id`,
    product: `${PRODUCT} sell_price`,
  },
  bukalapak: {
    shop: `${SHOP} store_seller_id total_product_bukalapak`,
    order: `${ORDER} seller_bukalapak_id store_seller_id order_id_bukalapak package_id shop_name product_type
      delivery_type image option_shipping status_update_order_detail estimated_time buy_date buyer_name grand_total
      shipping_agency shipping_image`,
    detail: `awb instant_pickup history delivery_booking address_pickup_shop address_full receiver_name payment_method
      shipping_fee`,
    line: `${LINE} quantity image product_id is_edited category stock`,
    product: `${PRODUCT} sell_price discount_product category`,
  },
} satisfies Record<string, Fields>;

/** `names` is separated by white space. */
export const pickFields = (row: Row, names = ''): Row =>
  Object.fromEntries(names.split(/\s+/).flatMap((name) => (name in row ? [[name, row[name]]] : [])));

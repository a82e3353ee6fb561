export const couriers = {
  free: '免运费',
  freeFrom: '订单达到最低金额时，顾客免付运费',
  minimum: '最低订单金额',
  most: '每单最高运费补贴',
  domestic: '国内快递',
  international: '国际快递',
  noDomestic: '还没有国内快递',
  noInternational: '还没有国际快递',
  estimate: '预计送达时间',
  noRates: '还没有运费',
};

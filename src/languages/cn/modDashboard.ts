export const modDashboard = {
  noChartData: '暂无数据',
  previousSale: '上期销售',
  productsSold: '售出商品',
  profitGross: '毛利',
  receipt: '已收款',
  salesGross: '销售毛额',
  salesSource: '销售来源',
  topGroupProduct: '热销商品分类',
  totalSales: '销售总额',
  overviewStore: '店铺概览：',
};

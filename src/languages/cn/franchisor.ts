export const franchisor = {
  cancelledOrders: '已取消的交易',
  confirmChange: '已有一项条款变更将于下月生效。保存后会将其替换。是否继续？',
  downloadReports: '下载报表',
  freezeOutlet: '冻结此门店',
  highestSales: '门店最高销售额',
  lowestSales: '门店最低销售额',
  salesPerOutlet: '各门店销售额',
  stockOfOutlets: '门店库存变动',
  transactionsPerOutlet: '各门店交易数',
  changeWaits: '图表显示当前的分配。下方的分配将于下月生效。',
  cities: '个城市',
};

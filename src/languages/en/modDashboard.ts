export const modDashboard = {
  noChartData: 'No data to show yet',
  previousSale: 'Previous sales',
  productsSold: 'Products sold',
  profitGross: 'Gross profit',
  receipt: 'Payments received',
  salesGross: 'Gross sales',
  salesSource: 'Sales by source',
  topGroupProduct: 'Top categories',
  totalSales: 'Total sales',
  overviewStore: 'Overview of',
};

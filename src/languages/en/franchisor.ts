export const franchisor = {
  cancelledOrders: 'Canceled transactions',
  confirmChange: 'A change is already scheduled for next month. Replace it?',
  downloadReports: 'Download reports',
  freezeOutlet: 'Freeze this outlet',
  highestSales: 'Highest outlet sales',
  lowestSales: 'Lowest outlet sales',
  salesPerOutlet: 'Sales per outlet',
  stockOfOutlets: 'Outlet stock movement',
  transactionsPerOutlet: 'Transactions per outlet',
  changeWaits: 'The bars show the current split. The one below takes effect next month.',
  cities: 'cities',
};

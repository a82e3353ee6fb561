export const franchisor = {
  cancelledOrders: 'Cancelled transactions',
  confirmChange:
    'A change of these terms already waits for next month. Saving replaces it. Do you want to go on?',
  downloadReports: 'Download reports',
  freezeOutlet: 'Freeze this outlet',
  highestSales: 'Highest sales of an outlet',
  lowestSales: 'Lowest sales of an outlet',
  salesPerOutlet: 'Sales per outlet',
  stockOfOutlets: 'Stock movement of the outlets',
  transactions: 'Transactions',
  transactionsPerOutlet: 'Transactions per outlet',
  changeWaits: 'The bars show the split in force. The one below takes effect next month.',
  cities: 'cities',
  outletCategories: 'outlet categories',
};

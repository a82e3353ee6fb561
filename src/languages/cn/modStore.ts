export const modStore = {
  businessEntity: '企业',
  personal: '个人',
  noOtherStore: '您还没有其他店铺，请在“您的店铺”中添加。',
};

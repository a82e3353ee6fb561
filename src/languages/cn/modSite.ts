import type { modSite as Source } from '../en/modSite';

export const modSite: typeof Source = {
  activUniqC: '启用唯一码',
  alias: '显示名称',
  bankAccNo: '账号',
  bannerImg: '横幅图片',
  bannerWithLink: '点击时打开链接',
  branchCode: '支行代码',
  chooseTag: '选择标签',
  extURL: '外部链接',
  extUrlExample: '例如 https://www.example.com',
  linkTitle: '标题',
  linkType: '链接类型',
  payInstruct: '付款说明',
  payMethod: '付款方式',
  paypalName: 'PayPal 用户名',
  paypalPass: 'PayPal 密码',
  pleaseCheckPay: '启用前请先测试付款。',
  prodMode: '正式模式',
  tag: '标签',
  webPage: '网页',
  whichCity: '适用于哪些城市？',
};

export const digitalGoods = {
  bankAndProof: '请选择银行并添加付款凭证',
  belowZero: '减价幅度超过了成本价',
  billedTo: '付款方',
  unanswered: '我们没有收到答复。您的请求可能已经送达，请先查看记录，再重试。',
};

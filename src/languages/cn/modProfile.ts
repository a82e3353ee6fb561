export const modProfile = {
  ktpPhoto: '身份证照片',
  npwpPhoto: '税卡照片',
};

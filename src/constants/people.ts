export type RoleId = 'OW' | 'SP' | 'AS' | 'ST' | 'PO' | 'PS' | 'RP' | 'SA' | 'PT' | 'SS' | 'LW' | 'PJ';
export type RoleDefinition = { id: RoleId; key: string; name: string; desc: string };

export const ROLES = {
  OW: { id: 'OW', key: 'roleOwner', name: 'Owner', desc: 'role_owner_desc' },
  SP: { id: 'SP', key: 'roleSpv', name: 'Supervisor', desc: 'role_spv_desc' },
  AS: { id: 'AS', key: 'roleAssSpv', name: 'Assistance Supervisor', desc: 'role_ass_spv_desc' },
  ST: { id: 'ST', key: 'roleStaff', name: 'Staff', desc: 'role_staff_desc' },
  PO: { id: 'PO', key: 'rolePosStaff', name: 'POS Staff', desc: 'role_pos_staff_desc' },
  PS: { id: 'PS', key: 'rolePosSenior', name: 'POS Senior Staff', desc: 'role_pos_senior_desc' },
  RP: { id: 'RP', key: 'roleReport', name: 'Report', desc: 'role_report_desc' },
  SA: { id: 'SA', key: 'roleSalesAdmin', name: 'Sales Admin', desc: 'role_sales_admin_desc' },
  PT: { id: 'PT', key: 'rolePurchaseStock', name: 'Purchase + Stock', desc: 'role_purchase_stock_desc' },
  SS: { id: 'SS', key: 'roleSalesStock', name: 'Sales + Stock', desc: 'role_sales_stock_desc' },
  LW: { id: 'LW', key: 'roleLogistic', name: 'Logistic + Warehouse', desc: 'role_logistic_desc' },
  PJ: { id: 'PJ', key: 'roleTaxation', name: 'Taxation', desc: 'role_taxation_desc' },
} as const satisfies Record<RoleId, RoleDefinition>;

export const GENDERS = [
  { id: 1, name: 'male', value: 'M' },
  { id: 2, name: 'female', value: 'F' },
  { id: 3, name: 'rather_not_to_say', value: '' },
] as const;

export const EDUCATIONS = [
  { id: 1, value: 'SD', judul: 'Sekolah Dasar', title: 'Elementary School' },
  { id: 2, value: 'SMP', judul: 'Sekolah Menengah Pertama', title: 'Junior High School' },
  { id: 3, value: 'SMA', judul: 'Sekolah Menengah Atas', title: 'Senior High School' },
  { id: 4, value: 'SMK', judul: 'Sekolah Menengah Kejuruan', title: 'Vocational High School' },
  { id: 5, value: 'S1', judul: 'Sarjana', title: 'Bachelor' },
  { id: 6, value: 'S2', judul: 'Magister', title: 'Master' },
] as const;

import type { SupplierRecord } from '@/actions/ServiceFacade';
import { regionIds, regionOf, type Region } from '@/components/SharedComponents';

type SupplierValues = {
  name: string;
  contactPerson: string | null;
  email: string;
  phone: string;
  notes: string;
  address: string;
  region: Region;
  postal_code: string | null;
};

export const NEW_SUPPLIER: SupplierValues = {
  name: '',
  contactPerson: null,
  email: '',
  phone: '',
  notes: '',
  address: '',
  region: {},
  postal_code: '',
};

export const supplierValues = (supplier: SupplierRecord): SupplierValues => ({
  name: supplier.name ?? '',
  contactPerson: supplier.contact_person ?? null,
  email: supplier.email ?? '',
  phone: supplier.phone ?? '',
  notes: supplier.notes ?? '',
  address: supplier.address ?? '',
  region: regionOf(supplier),
  postal_code: String(supplier.postal_code ?? ''),
});

export function supplierBody({ contactPerson, region, postal_code, ...values }: SupplierValues) {
  const { subdistrict_id: _unused, ...places } = regionIds(region);
  return { ...values, contact_person: contactPerson, ...places, postal_code: postal_code ?? '' };
}

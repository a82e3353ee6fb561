import type { SupplierRecord } from '@/actions/ServiceFacade';
import { regionIds, regionOf } from '@/components/SharedComponents';

/** Without a record, those of a new supplier. */
export const supplierValues = (supplier: Partial<SupplierRecord> = {}) => ({
  name: supplier.name ?? '',
  contactPerson: supplier.contact_person ?? null,
  email: supplier.email ?? '',
  phone: supplier.phone ?? '',
  notes: supplier.notes ?? '',
  address: supplier.address ?? '',
  region: regionOf(supplier),
  /** Null once a change of region has cleared it. */
  postal_code: String(supplier.postal_code ?? '') as string | null,
});

type SupplierValues = ReturnType<typeof supplierValues>;

export function supplierBody({ contactPerson, region, postal_code, ...values }: SupplierValues) {
  const { subdistrict_id: _unused, ...places } = regionIds(region);
  return { ...values, contact_person: contactPerson, ...places, postal_code: postal_code ?? '' };
}

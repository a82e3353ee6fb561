import type { VariantBody } from '@/actions/ServiceFacade';
import { variantLabel, type VariantRow, type VariantSetupParams, type VariantType } from '../shared/variants';

/** Passes the variants back to the product create form. */
export const handOver =
  <Values>(params: VariantSetupParams, toBody: (row: VariantRow<Values>, label: string) => VariantBody) =>
  async (rows: VariantRow<Values>[], types: VariantType[]) => {
    const label = variantLabel(types);
    params.setInitialVariants?.(
      rows.map((row) => toBody(row, label)),
      rows,
      types,
    );
    return { status: true };
  };

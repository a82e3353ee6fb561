import type { ComponentProps } from 'react';
import { FormScreen, Page } from '@/components/SharedComponents';
import { useMayChange } from '../useMayChange';

/** A form for something of the open product; who only reads products gets its fields without buttons. */
export const PartForm = ({ children, ...form }: ComponentProps<typeof FormScreen>) =>
  useMayChange() ? <FormScreen {...form}>{children}</FormScreen> : <Page>{children}</Page>;

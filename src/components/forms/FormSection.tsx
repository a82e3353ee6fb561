import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SPACE } from '@/theme';
import { Section } from '../layout/Section';

/** A titled card that groups form fields. */
export const FormSection = ({ children, ...section }: ComponentProps<typeof Section>) => (
  <Section {...section}>
    <View style={styles.fields}>{children}</View>
  </Section>
);

const styles = StyleSheet.create({ fields: { gap: SPACE.m, paddingBottom: SPACE.s } });

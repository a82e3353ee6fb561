import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  FormScreen,
  Input,
  EmptyOrError,
  Shadowed,
  SkletonView,
  useDraft,
  type Draft,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, SPACE, TextStyles } from '@/theme';
import { TemplateHead, type MessageType } from './TemplateCard';

export type Texts = { subject?: string; body: string };

type Props = {
  about: Omit<MessageType, 'id'>;
  record: LoadedRecord<Texts>;
  /** Label of the message body field. */
  title: string;
  hasSubject?: boolean;
  save: (draft: Draft<Texts>) => Promise<{ status: boolean }>;
  children?: (draft: Draft<Texts>) => ReactNode;
};

export function TemplateEditor({ about, record, title, hasSubject, save, children }: Props) {
  const { data, phase } = record;
  const draft = useDraft<Texts>({
    subject: data?.subject,
    body: data?.body ?? '',
  });
  const hint = <Text style={TextStyles.regularSmallGrey}>{language.dont_modify_variable_system}</Text>;
  return (
    <FormScreen onSave={data && draft.isChanged ? () => save(draft) : undefined}>
      <Shadowed style={styles.card}>
        <View style={styles.head}>
          <TemplateHead {...about} />
        </View>
        {phase === 'failed' && <EmptyOrError text={language.loadFailed} onRetry={record.reload} />}
        {phase === 'loading' && (
          <View role="progressbar" style={styles.coming}>
            <SkletonView style={styles.line} />
            <SkletonView style={styles.block} />
          </View>
        )}
        {data && hasSubject && (
          <>
            <Input title={language.title} {...draft.text('subject')} />
            {hint}
          </>
        )}
        {data && (
          <>
            <Input title={title} multiline style={styles.message} {...draft.text('body')} />
            {children?.(draft)}
            {hint}
          </>
        )}
      </Shadowed>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, padding: SPACE.l, gap: SPACE.m },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingBottom: SPACE.m,
    borderBottomWidth: 1,
    borderBottomColor: GRAY3,
  },
  coming: { gap: SPACE.m },
  line: { height: 44, borderRadius: 5 },
  block: { height: 120, borderRadius: 5 },
  message: { minHeight: 120 },
});

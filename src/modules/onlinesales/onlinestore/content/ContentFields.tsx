import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_ARTICLE_TAGS_ACTION, type ArticleRecord, type ArticleTagRecord } from '@/actions/ServiceFacade';
import { FindMany, FormSection, Input, InputWords, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Flag } from '@/state/records';
import { SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';

type ContentValues = {
  title: string;
  description: string;
  tags: ArticleTagRecord[];
  words: string[];
  meta_description: string;
  published: Flag;
};

export const contentValues = (record: Partial<ArticleRecord> = {}): ContentValues => ({
  title: record.title ?? '',
  description: record.description ?? '',
  tags: (record.tag_names ?? []).map(({ id, name }) => ({ id, name })),
  words: record.meta_keywords ? record.meta_keywords.split(',') : [],
  meta_description: record.meta_description ?? '',
  published: isOn(record.published) ? 1 : 0,
});

export const contentBody = ({ tags, words, ...texts }: ContentValues, hasTags: boolean) => ({
  ...texts,
  meta_keywords: words.join(),
  ...(hasTags && { tag_ids: tags.map(({ id }) => id).join() }),
});

type Props = {
  draft: Draft<ContentValues>;
  hasTags: boolean;
  photos: ReactNode;
};

export function ContentFields({ draft, hasTags, photos }: Props) {
  const { words, tags } = draft.values;
  return (
    <>
      <Input title={language.title} {...draft.text('title')} />
      <Input
        multiline
        title={language.description}
        {...draft.text('description')}
        style={styles.description}
      />
      {hasTags && (
        <FindMany
          title={language.tags}
          read={GET_ARTICLE_TAGS_ACTION}
          query={BY_NAME}
          debounceMs={350}
          textOf={({ name }) => name}
          picked={tags}
          onPick={(chosen) => draft.set({ tags: chosen.map(({ id, name }) => ({ id, name })) })}
        />
      )}
      <View style={styles.photos}>
        <View>
          <Text style={TextStyles.smallSemiBold}>{language.photo}</Text>
          <Text style={TextStyles.regularSmallGreyDark}>{language.photo_format_required}</Text>
        </View>
        {photos}
      </View>
      <FormSection title="Search Engine Optimization (SEO)">
        <InputWords
          title="Meta tags"
          desc={language.meta_keywords_desc}
          words={words}
          onAdd={(added) => draft.set({ words: [...words, ...added] })}
          onRemove={(place) => draft.set({ words: words.filter((_word, at) => at !== place) })}
        />
        <Input
          multiline
          title="Meta description"
          desc={language.meta_description_desc}
          {...draft.text('meta_description')}
        />
      </FormSection>
    </>
  );
}

const BY_NAME = { sort_column: 'name', sort_type: 'asc', search: '' };

const styles = StyleSheet.create({
  description: { minHeight: 160, maxHeight: 320 },
  photos: { gap: SPACE.s },
});

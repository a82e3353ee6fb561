import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config, GET_THEME_ACTION, UPDATE_SITE_THEME_ACTION, type SiteTheme } from '@/actions/ServiceFacade';
import {
  Fact,
  Foot,
  FootButton,
  InputList,
  Page,
  Section,
  SideButton,
  useGoBack,
  useParams,
  useRecord,
  useSave,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { openUrl } from '@/services/pages';
import { useSelectedStore } from '@/state/hooks';
import type { Id } from '@/state/records';
import { SPACE, TextStyles, WHITE } from '@/theme';
import { isOn } from '@/utils';
import { Screenshots } from './Screenshots';

const options = (part: SiteTheme['layouts']) =>
  (part?.option ?? []).map(({ id, name }) => ({ id, value: name }));

/** A theme's screenshots, with the layout and colours to apply. */
export function ApplySiteTheme() {
  const { id, status } = useParams('ONLINE_STORE_NAVIGATOR', 'APPLY_THEME_SCREEN');
  const goBack = useGoBack();
  const shop = useSelectedStore().url_id;
  const record = useRecord(() => GET_THEME_ACTION(id), { key: id });
  const [chosen, setChosen] = useState<{ layout?: Id; color?: Id }>({});
  const { name = '', description, screenshots, author, updated_date, ...parts } = record.data ?? {};
  const layouts = options(parts.layouts);
  const colors = options(parts.colors);
  const { layout = layouts[0]?.id ?? null, color = colors[0]?.id ?? null } = chosen;

  const [apply, isApplying] = useSave(() => UPDATE_SITE_THEME_ACTION({ color, layout }, id), goBack);

  return (
    <Page
      record={record}
      isSaving={isApplying}
      foot={
        !isOn(status) && (
          <Foot>
            <FootButton
              title={language.apply}
              iconBefore={{ name: 'check', color: WHITE }}
              disabled={isApplying}
              onPress={apply}
            />
          </Foot>
        )
      }
    >
      <View style={styles.head}>
        <Text role="heading" numberOfLines={2} style={[TextStyles.bold2, styles.name]}>
          {name}
        </Text>
        <SideButton
          title={language.preview}
          iconBefore={{ name: 'external-link', size: 16 }}
          textStyle={TextStyles.semiBold}
          onPress={() => openUrl(`https://${shop}.${config.settings.shopDomain}`)}
        />
      </View>
      <Screenshots pictures={screenshots?.photo ?? []} />
      {description?.trim() ? <Text style={TextStyles.regular}>{description.trim()}</Text> : null}
      {layouts.length > 0 && (
        <InputList
          title="Layout"
          data={layouts}
          value={{ id: layout }}
          onChange={(option) => setChosen({ ...chosen, layout: option.id })}
        />
      )}
      {colors.length > 0 && (
        <InputList
          title={language.color}
          data={colors}
          value={{ id: color }}
          onChange={(option) => setChosen({ ...chosen, color: option.id })}
        />
      )}
      <Section title={language.theme}>
        <Fact label={language.author} value={author?.name || '-'} />
        <Fact label={language.email} value={author?.email || '-'} />
        <Fact label={language.website} value={author?.website || '-'} />
        <Fact label={language.updateAt} value={updated_date?.trim() || '-'} />
      </Section>
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  name: { flex: 1 },
});

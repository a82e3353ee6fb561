import { SORT_SITE_SLIDE_ACTION, type SiteSlide } from '@/actions/ServiceFacade';
import { Icon, ImageFallback } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { Id } from '@/state/records';
import { PRIMARY_COLOR } from '@/theme';
import { ContentRow } from '../ContentRow';
import { SortCard } from '../SortCard';
import type { Card } from './card';

const NONE: SiteSlide[] = [];

/** The slides of the home page's carousel. */
export function CardBannerSlides({ site, reload }: Card) {
  const slides = site.slides ?? NONE;
  async function save(sorted_ids: { id?: Id }[]) {
    await SORT_SITE_SLIDE_ACTION({ sorted_ids });
    await reload();
  }
  const add = () =>
    NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
      screen: 'FORM_SITE_BANNER_SLIDE_SCREEN',
      params: { reload },
    });
  const open = (slide: SiteSlide) =>
    NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
      screen: 'DETAIL_SITE_BANNER_SLIDE_SCREEN',
      params: { ...slide, title: slide.title || undefined, reload },
    });
  return (
    <SortCard
      title={language.bannerSlides}
      desc={language.banner_slide_desc}
      rows={slides}
      onAdd={add}
      onSave={save}
    >
      {(slide, handle) => (
        <ContentRow
          left={
            <>
              {handle}
              <ImageFallback
                uri={slide.photo}
                style={{ width: 70, height: 44 }}
                wrapperStyle={{ borderRadius: 5 }}
              />
            </>
          }
          title={slide.title || '-'}
          link={slide.link_type_name}
          right={<Icon name="edit-2" color={PRIMARY_COLOR} label="edit" onPress={() => open(slide)} />}
        />
      )}
    </SortCard>
  );
}

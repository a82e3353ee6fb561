import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { GET_SUPPORT_ACCESS_ACTION, type SupportAccessGrant } from '@/actions/ServiceFacade';
import {
  Icon,
  ListScreen,
  ListSearch,
  Modal,
  Row,
  StatusBadge,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY_DARK, IMG_NO_PRODUCT, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { formatWithLocale, isOn } from '@/utils';
import { NotRead } from '../NotRead';
import { lengthOf } from './length';
import { ModalAccess } from './ModalAccess';

const NEWEST = { sort_column: 'id', sort_type: 'desc', search: '' };

/** Grants the support staff temporary access to the store's data, and lists past grants. */
export function SupportAccess() {
  const { modGlobal, modSetting } = language;
  const list = usePagedList(GET_SUPPORT_ACCESS_ACTION, { query: NEWEST });
  // A separate request, so that searching the history doesn't make an active grant look ended.
  const newest = usePagedList(GET_SUPPORT_ACCESS_ACTION, { query: NEWEST });
  const current = newest.items.find(({ status }) => isOn(status));
  const isKnown = newest.phase === 'ready' && !newest.isStale;
  const state = current ? modGlobal.active : modGlobal.innactive;
  const [isOpen, setOpen] = useState(false);

  const withCard = (loadList: () => void) => () => {
    loadList();
    newest.reload();
  };

  const open = (item: SupportAccessGrant) =>
    NavigationService.navigate('SUPPORT_ACCESS_NAVIGATOR', {
      screen: 'SUPPORT_ACCESS_DETAIL',
      params: { item },
    });

  return (
    <>
      <ListScreen
        list={{
          ...list,
          refresh: withCard(list.refresh),
          retry: withCard(list.retry),
          reload: withCard(list.reload),
        }}
        empty={modSetting.supportNotFound}
        emptyPicture={IMG_NO_PRODUCT}
        top={
          <>
            <Row
              title={modSetting.grantAccess}
              subtitle={isKnown ? state : undefined}
              left={<Icon name="headphones" size={22} color={PRIMARY_COLOR} />}
              right={<Icon name="edit-2" color={PRIMARY_COLOR} />}
              onPress={isKnown ? () => setOpen(true) : undefined}
            />
            <NotRead record={newest} />
            <Text role="heading" style={[TextStyles.bold1, styles.heading]}>
              {modSetting.historyAccess}
            </Text>
            <ListSearch
              searchesOnSubmit
              list={list}
              placeholder={language.search_by_note}
              style={styles.search}
            />
          </>
        }
      >
        {(grant) => (
          <Row
            title={grant.user ?? '-'}
            subtitle={[grant.start_date, grant.end_date]
              .map((date) => date && formatWithLocale(date, 'dd MMM yyyy'))
              .filter(Boolean)
              .join(' - ')}
            right={
              <StatusBadge
                text={isOn(grant.status) ? modGlobal.active : modGlobal.innactive}
                color={isOn(grant.status) ? PRIMARY_COLOR : GRAY_DARK}
              />
            }
            onPress={() => open(grant)}
          >
            <Text numberOfLines={2} style={TextStyles.regularSmallGreyDark}>
              {[lengthOf(grant), grant.note].filter(Boolean).join(' • ')}
            </Text>
          </Row>
        )}
      </ListScreen>
      <Modal place="bottom" isVisible={isOpen} onClose={() => setOpen(false)} backdropOpacity={0.4}>
        <ModalAccess current={current} onClose={() => setOpen(false)} />
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({ heading: { marginVertical: SPACE.m }, search: { marginBottom: SPACE.m } });

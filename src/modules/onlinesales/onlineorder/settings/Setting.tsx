/*
 * Builds the online store's settings page from one settings record and two pictures that are
 * loaded apart from it, the banner and the QR code. The settings and the lock are handed to the
 * parts, which save their own changes, while the phone number and the time zone are saved from
 * here. Couriers and terms open as screens of their own and receive the current settings as
 * params.
 */
import {
  DOWNLOAD_ONLINE_STORE_BANNER_ACTION,
  GET_ONLINE_STORE_BANNER_ACTION,
  GET_ONLINE_STORE_TIMEZONE_ACTION,
  POST_ONLINE_STORE_QR_CODE_ACTION,
  type TimeZoneRecord,
} from '@/actions/ServiceFacade';
import {
  Fact,
  FormSection,
  ImageScale,
  LookupField,
  Page,
  RecordSection,
  SideButton,
  useMay,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { useSelectedStore } from '@/state/hooks';
import { LinkRow } from '../LinkRow';
import { saveSettings, useOnlineSettings } from '../useOnlineSettings';
import { ColorField } from './ColorField';
import { OrderLink } from './OrderLink';
import { OrderSwitches } from './OrderSwitches';
import { pictureOf } from './parts';
import { TextSetting } from './TextSetting';
import { UnpaidOrders } from './UnpaidOrders';

/**
 * An offset of 7 with the zone Asia/Jakarta gives "GMT 7 Asia/Jakarta". The field, its list and
 * the locked view share this text, so a zone reads the same in all three.
 */
const zoneText = ({ gmt_offset, timezone }: TimeZoneRecord) => `GMT ${gmt_offset} ${timezone}`;

/** Each setting is saved on its own. The previews contain the link and the colours, so they follow. */
export function Setting() {
  const { modGlobal, ordering } = language;
  const store = useSelectedStore();
  // The rows for couriers and terms stay open to a locked user, because those screens check the
  // same permission themselves.
  const isLocked = !useMay('online_order_setting')('update');
  const { record, settings, set, flag } = useOnlineSettings({ onFocus: true });
  const part = { settings, isLocked };
  // The pictures have records of their own, each shown in its own section, while the page as a
  // whole follows only the settings record.
  const banner = useRecord(() => GET_ONLINE_STORE_BANNER_ACTION({ is_preview: 1 }));
  // Loaded here and not in the part that shows it, so that a refresh of the page can reload it
  // with the rest.
  const code = useRecord(() =>
    POST_ONLINE_STORE_QR_CODE_ACTION({ is_preview: 1, custom_text: '', custom_size: 100 }),
  );

  // The settings are spread into the params, which is how the delivery screen reads them before
  // its own record has data. The title comes last and wins over a settings field of that name.
  const openDelivery = () =>
    NavigationService.navigate('ONLINE_ORDER_NAVIGATOR', {
      screen: 'ONLINE_ORDER_STORE_DELIVERY_DETAIL_SCREEN',
      params: { ...settings, title: ordering.couriersPickup },
    });
  // Here the settings travel under one key instead of being spread. The terms screen takes its
  // starting text and its template from that key.
  const openTerms = () =>
    NavigationService.navigate('ONLINE_ORDER_NAVIGATOR', {
      screen: 'ONLINE_ORDER_STORE_TNC_DETAIL_SCREEN',
      params: { title: ordering.terms, dataSetting: settings },
    });

  // A refresh has to name all three records, since reloading the settings does not fetch the
  // pictures. The combined promise is fulfilled only when the slowest one is done, and it rejects
  // as soon as one of them does.
  return (
    <Page record={record} onRefresh={() => Promise.all([record.reload(), banner.reload(), code.reload()])}>
      <OrderLink {...part} code={code} />
      <TextSetting
        isPhone
        title={ordering.whatsapp}
        value={settings.whatsapp}
        isLocked={isLocked}
        onSave={(whatsapp) => saveSettings({ whatsapp })}
      />
      <LinkRow title={ordering.couriersPickup} subtitle={settings.pick_up_address} onPress={openDelivery} />
      <LinkRow title={ordering.terms} onPress={openTerms} />
      <UnpaidOrders {...part} />
      <FormSection title={language.generalInfo}>
        {isLocked ? (
          <Fact label={ordering.timeZone} value={settings.timezone ? zoneText(settings.timezone) : '-'} />
        ) : (
          <LookupField<TimeZoneRecord>
            title={ordering.timeZone}
            value={settings.timezone && { id: settings.timezone.id, value: zoneText(settings.timezone) }}
            read={() => GET_ONLINE_STORE_TIMEZONE_ACTION()}
            textOf={zoneText}
            onChange={({ id }) => void saveSettings({ timezone_id: id })}
          />
        )}
        <ColorField {...part} />
      </FormSection>
      <OrderSwitches {...part} set={set} flag={flag} />
      <FormSection title={ordering.banner}>
        <RecordSection record={banner} title={ordering.preview}>
          {(preview) => {
            // Without a picture the preview stays empty, but the download button below does not
            // depend on it.
            const uri = pictureOf(preview);
            return uri && <ImageScale source={{ uri }} resizeMode="contain" ratio={2 / 3} />;
          }}
        </RecordSection>
        <SideButton
          title={modGlobal.download}
          iconBefore={{ name: 'download' }}
          onPress={() =>
            void DOWNLOAD_ONLINE_STORE_BANNER_ACTION({ is_preview: 0 }, `banner_${store.name}.png`)
          }
        />
      </FormSection>
    </Page>
  );
}

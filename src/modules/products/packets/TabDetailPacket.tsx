import { GET_PACKET_PRODUCTS_DETAIL_ACTION } from '@/actions/ServiceFacade';
import { screen, TabShell, useHeaderTitle, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { componentTree } from './packet';
import { PacketContext } from './usePacket';

const info = screen(() => import('./InfoPacketProduct'), 'InfoPacketProduct');
const components = screen(() => import('./CommudityPacketProduct'), 'CommudityPacketProduct');

export function TabDetailPacket() {
  const opened = useParams('PRODUCT_NAVIGATOR', 'TAB_DETAIL_PACKET_PRODUCT_SCREEN');
  const { id } = opened;
  const record = useRecord(() => GET_PACKET_PRODUCTS_DETAIL_ACTION(id), { key: id, onFocus: true });
  const { data: packet = opened, reload, replace } = record;
  const tree = componentTree(packet.items?.data);
  useHeaderTitle(record.data?.name);
  return (
    <PacketContext value={{ packet, tree, reload, replace }}>
      <TabShell
        record={record}
        tabs={[
          { name: 'INFO_PACKET_PRODUCT_SCREEN', title: language.modProduct.comboInfo, screen: info },
          {
            name: 'COMMUDITY_PACKET_PRODUCT_SCREEN',
            title: language.modProduct.commodityP,
            screen: components,
          },
        ]}
      />
    </PacketContext>
  );
}

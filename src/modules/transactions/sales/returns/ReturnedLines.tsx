import type { PacketPart, SalesReturnLine, SalesReturnRecord } from '@/actions/ServiceFacade';
import { LineRow, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readNumber } from '@/utils';
import { lineTitle } from '../../shared/lineTexts';

const partText = ({ qty, uom_name, product_name }: PacketPart) =>
  `${readNumber(qty)}${uom_name ? ` (${uom_name.toLowerCase()})` : 'x'} ${product_name ?? '-'}`;

const amountText = ({ fprice, qty, uom_name, famount }: SalesReturnLine) => {
  const amount = [qty, uom_name?.toLowerCase()].filter(Boolean).join(' ');
  return `${fprice ?? '-'} • ${language.qtyReturn} (${amount}) ${famount ?? ''}`;
};

export function ReturnedLines({ retur }: { retur: SalesReturnRecord }) {
  const stack = useStack('TRANSACTION_NAVIGATOR');
  const open = (line: SalesReturnLine) =>
    stack.navigate('EDIT_RETURN_ORDER_PRODUCT_SCREEN', { ...line, title: lineTitle(line), retur });
  return retur.returnitems?.map((line) => (
    <LineRow
      key={line.id}
      title={lineTitle(line)}
      image={line.product_photo_md}
      details={[...(line.products ?? []).map(partText), amountText(line)]}
      onPress={retur.status === 'P' ? () => open(line) : undefined}
    />
  ));
}

import { Text } from 'react-native';
import { Row, StatusBadge } from '@/components/SharedComponents';
import { TextStyles } from '@/theme';
import { StatusWithChevron } from '../../StatusWithChevron';
import { saleStateOf } from '../status';

type Props = {
  dateDescription: string;
  mainDescription: string;
  valueDescription: string;
  status: number | string;
  onClickTransaksiSingle: () => void;
};

export const TransactionItem = (props: Props) => (
  <Row
    right={
      <StatusWithChevron>
        <StatusBadge {...saleStateOf(props.status)} />
      </StatusWithChevron>
    }
    onPress={props.onClickTransaksiSingle}
  >
    <Text style={TextStyles.regularSmallGreyDark}>{props.dateDescription}</Text>
    <Text numberOfLines={2} style={TextStyles.semiBold}>
      {props.mainDescription}
    </Text>
    <Text style={TextStyles.regularSmallGreyDark}>{props.valueDescription}</Text>
  </Row>
);

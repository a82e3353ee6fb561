import { Row, StatusBadge } from '@/components/SharedComponents';
import { StatusWithChevron } from '../../StatusWithChevron';
import { stateOf } from '../status';

type Props = {
  dateDescription: string;
  valueDescription: string;
  status: number | string;
  onClickTransaksiSingle: () => void;
};

export const HistoryItem = ({ dateDescription, valueDescription, status, ...props }: Props) => (
  <Row
    title={valueDescription}
    subtitle={dateDescription}
    right={
      <StatusWithChevron>
        <StatusBadge {...stateOf(status)} />
      </StatusWithChevron>
    }
    onPress={props.onClickTransaksiSingle}
  />
);

import { Row, StatusBadge } from '@/components/SharedComponents';
import { Opens } from '../../Opens';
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
      <Opens>
        <StatusBadge {...stateOf(status)} />
      </Opens>
    }
    onPress={props.onClickTransaksiSingle}
  />
);

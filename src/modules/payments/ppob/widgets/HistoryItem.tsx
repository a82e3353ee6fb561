import { Row } from '@/components/SharedComponents';
import { stateOf } from '../status';
import { StateMark } from './StateMark';

type Props = {
  dateDescription: string;
  valueDescription: string;
  status: number | string;
  onClickTransaksiSingle: () => void;
};

/** A top-up or a withdrawal. */
export const HistoryItem = ({ dateDescription, valueDescription, status, ...props }: Props) => (
  <Row
    title={valueDescription}
    subtitle={dateDescription}
    right={<StateMark {...stateOf(status)} />}
    onPress={props.onClickTransaksiSingle}
  />
);

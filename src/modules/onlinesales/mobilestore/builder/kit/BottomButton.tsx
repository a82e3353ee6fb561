import { Foot, FormButtons } from '@/components/SharedComponents';

type Props = {
  labelLeft: string;
  actionLeft: () => void;
  labelRight: string;
  actionRight: () => void;
  disabledRight?: boolean;
};

export const BottomButton = (props: Props) => (
  <Foot>
    <FormButtons
      cancelTitle={props.labelLeft}
      onCancel={props.actionLeft}
      saveTitle={props.labelRight}
      canSave={!props.disabledRight}
      onSave={props.actionRight}
    />
  </Foot>
);

import { Foot, MainButton, SideButton } from '@/components/SharedComponents';
import { GREEN1 } from '@/theme';

type Props = {
  labelLeft: string;
  actionLeft: () => void;
  labelRight: string;
  actionRight: () => void;
  disabledRight?: boolean;
};

/** The two buttons at the bottom of the builder's pages and dialogs. */
export const BottomButton = (props: Props) => (
  <Foot>
    <SideButton title={props.labelLeft} onPress={props.actionLeft} containerStyle={half} />
    <MainButton
      title={props.labelRight}
      disabled={props.disabledRight}
      onPress={props.actionRight}
      containerStyle={half}
      style={{ backgroundColor: GREEN1 }}
    />
  </Foot>
);

const half = { flex: 1, height: 44 };

import { TextStyles } from '@/theme';
import { goBackOnce } from '../hooks/goBackOnce';
import { Icon, type IconProps } from '../media/Icon';
import { Bar, Title, type HeaderParams, type HeaderProps } from './bar';

type Props = HeaderProps & {
  onBack?: () => void;
  /** Shows the back arrow. Without it the title is centred. */
  action?: boolean;
  iconStyle?: IconProps;
  transparent?: boolean;
  isDefault?: boolean;
};

/** A header with a back arrow. */
export function DetailHeader({
  navigation,
  route,
  action = true,
  isDefault = true,
  iconStyle,
  ...props
}: Props) {
  const params = (route?.params ?? {}) as HeaderParams;
  const back = params.onBack ?? props.onBack ?? (() => goBackOnce(navigation));
  return (
    <Bar {...props} status={isDefault ? 'dark' : undefined}>
      {action && <Icon name="arrow-left" size={20} label="back" onPress={back} {...iconStyle} />}
      <Title style={[TextStyles.semiBold2, !action && { textAlign: 'center' }, props.textStyle]}>
        {params.title ?? props.title ?? 'Title'}
      </Title>
      {params.renderRight?.()}
    </Bar>
  );
}

import { TextStyles } from '@/theme';
import { goBackOnce } from '../hooks/goBackOnce';
import { Icon } from '../media/Icon';
import { Bar, Title, type HeaderParams, type HeaderProps } from './bar';

type Props = HeaderProps & { onClose?: () => void };

/** A header with a close button. */
export function FormHeader({ navigation, route, ...props }: Props) {
  const params = (route?.params ?? {}) as HeaderParams;
  const close = params.onClose ?? props.onClose ?? (() => goBackOnce(navigation));
  return (
    <Bar {...props} status="dark">
      <Title style={[TextStyles.semiBold2, props.textStyle]}>{params.title ?? props.title ?? 'Title'}</Title>
      {params.renderRight?.()}
      <Icon name="x" size={20} label="cancel" onPress={close} />
    </Bar>
  );
}

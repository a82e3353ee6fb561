import type { BukalapakOrder } from '@/actions/ServiceFacade';
import { Foot, FootButton, FootSideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PINK_BL, TextStyles } from '@/theme';
import { canDeliver, isAccepted, isFetched, isNew } from './orderState';
import type { useOrderSteps } from './useOrderSteps';

type Props = { order: BukalapakOrder; steps: ReturnType<typeof useOrderSteps> };

/** The order's save button and its next step. */
export function StepsFoot({ order, steps }: Props) {
  const texts = language.modMarketplace;
  const next = isNew(order)
    ? { title: texts.acceptOrder, onPress: () => steps.setPage('modalAcceptOrder') }
    : isAccepted(order) && !order.awb && canDeliver(order)
      ? { title: language.marketplaces.deliver, onPress: steps.deliver }
      : order.awb && isFetched(order) && order.status !== 'rejected'
        ? { title: language.marketplaces.followParcel, onPress: steps.deliver }
        : undefined;
  const isSaved = Boolean(order.order_id_zemtak);
  if (isSaved && !next) return null;
  return (
    <Foot>
      {!isSaved && (
        <FootSideButton title={texts.saveToZemtak} textStyle={TextStyles.semiBold} onPress={steps.save} />
      )}
      {next && <FootButton {...next} textStyle={TextStyles.semiBoldWhite} color={PINK_BL} />}
    </Foot>
  );
}

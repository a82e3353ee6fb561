import { ADD_PROMOTION_POS_ACTION } from '@/actions/ServiceFacade';
import { PromotionEditor } from './PromotionEditor';

export const PromotionForm = () => <PromotionEditor generation="classic" onSave={ADD_PROMOTION_POS_ACTION} />;
export const PromotionPosForm = () => <PromotionEditor generation="new" onSave={ADD_PROMOTION_POS_ACTION} />;

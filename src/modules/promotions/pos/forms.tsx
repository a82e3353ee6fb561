import { ADD_PROMOTION_POS_ACTION } from '@/actions/ServiceFacade';
import type { Generation } from '../discount';
import { promotionBody } from './promotion';
import { PromotionEditor } from './PromotionEditor';

const Form = ({ generation }: { generation: Generation }) => (
  <PromotionEditor
    generation={generation}
    onSave={({ values }, to_store_id) =>
      ADD_PROMOTION_POS_ACTION(promotionBody(values, to_store_id, { generation, isNew: true }))
    }
  />
);

export const PromotionForm = () => <Form generation="classic" />;
export const PromotionPosForm = () => <Form generation="new" />;

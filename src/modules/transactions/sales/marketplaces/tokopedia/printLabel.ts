import { GET_SALES_TOKOPEDIA_DOWNLOAD_HTML_ACTION, type TokopediaOrder } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { printHtml } from '../shared/printHtml';
import { labelToPrint } from './label';

export const printLabel = ({ order_no_tokopedia }: TokopediaOrder, keepsProducts: boolean) =>
  printHtml(`${language.receipt}_${order_no_tokopedia || '-'}`, async () => {
    const { status, data } = await GET_SALES_TOKOPEDIA_DOWNLOAD_HTML_ACTION({ order_no_tokopedia });
    return status ? labelToPrint(data, keepsProducts) : undefined;
  });

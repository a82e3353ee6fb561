import { DOWNLOAD_CUSTOMER_SATISFACTION_ACTION } from '@/actions/ServiceFacade';
import { ModalOptions } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { isVisible: boolean; onClose: () => void; startDt?: string; endDt?: string };

const files = [
  { option: 'Download PDF', icon: { name: 'file-pdf-box', source: 'mci', size: 24 }, type: 'pdf' },
  { option: 'Download Excel', icon: { name: 'file-excel', source: 'mci', size: 24 }, type: 'xlsx' },
] as const;

export function ModalDownload({ isVisible, onClose, startDt, endDt }: Props) {
  function save(type: string) {
    onClose();
    void DOWNLOAD_CUSTOMER_SATISFACTION_ACTION(
      {
        sort_column: 'customer_name',
        sort_type: 'asc',
        per_page: 15,
        currentPage: 1,
        type,
        p: 0,
        from: startDt,
        to: endDt,
      },
      `${language.customer_satisfaction}.${type}`,
    );
  }
  return (
    <ModalOptions
      fitsContent
      isVisible={isVisible}
      onClose={onClose}
      options={files.map(({ type, ...file }) => ({ ...file, handler: () => save(type) }))}
    />
  );
}

/*
 * A three-dot icon that opens a small sheet whose one option is a download. The component holds
 * only the open state; the download itself belongs to the caller.
 */
import { useState } from 'react';
import { closeThen, Icon, ModalOptions } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLACK, PRIMARY_COLOR } from '@/theme';

export function MoreMenu({ onDownload }: { onDownload: () => void }) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Icon
        name="more-vertical"
        size={20}
        color={isOpen ? PRIMARY_COLOR : BLACK}
        label="modGlobal.more"
        onPress={() => setOpen(true)}
      />
      <ModalOptions
        fitsContent
        isVisible={isOpen}
        onClose={close}
        options={[
          {
            option: language.modFranchise.download,
            icon: { name: 'download' },
            // Closing and downloading are both handed to `closeThen`, so this handler calls
            // neither of them directly.
            handler: () => closeThen(close, onDownload, 500),
          },
        ]}
      />
    </>
  );
}

import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { delayOf, markCampaignShown } from '@/services/campaigns';
import { rememberStore } from '@/services/pinStore';
import { info, type Info } from '@/state/overlays';
import { ContentCampaign } from '../cards/ContentCampaign';
import { ContentNewVersionAvailable, ContentNewVersionInfo } from '../cards/ContentVersion';
import { Modal } from './Modal';

/** The pause between two campaigns, in ms. */
const PAUSE = 1500;

function InfoLayer() {
  const content = info.useContent();
  /** The campaigns whose first entry's delay has elapsed. */
  const [ready, setReady] = useState<Info>();

  useEffect(() => {
    if (content?.type !== 'CM' || !content.data[0]) return undefined;
    markCampaignShown(content.data[0]);
    const isCurrent = rememberStore();
    const timer = setTimeout(() => (isCurrent() ? setReady(content) : info.hide()), delayOf(content.data[0]));
    return () => clearTimeout(timer);
  }, [content]);

  function close() {
    setReady(undefined);
    if (content?.type === 'CM') setTimeout(info.next, PAUSE);
    else info.hide();
  }

  return (
    <Modal isVisible={content !== null && (content.type !== 'CM' || content === ready)} testID="ModalInfo">
      {/* Scrolls, since its buttons are the only way out and must be reachable on a short screen. */}
      <ScrollView>
        {content?.type === 'NV' && <ContentNewVersionAvailable {...content.data} onClose={close} />}
        {content?.type === 'NVI' && <ContentNewVersionInfo {...content.data} onClose={close} />}
        {content?.type === 'CM' && content.data[0] && (
          <ContentCampaign {...content.data[0]} onClose={close} />
        )}
      </ScrollView>
    </Modal>
  );
}

/** The global dialog for update prompts, release notes and campaigns. Only its own buttons close it. */
export const ModalInfo = Object.assign(InfoLayer, { show: info.show, hide: info.hide });

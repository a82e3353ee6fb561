import { StyleSheet } from 'react-native';
import { GET_CONTACT_PERSON_ACTION } from '@/actions/ServiceFacade';
import { closeThen, Modal, EmptyOrError, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { dial, openUrl } from '@/services/pages';
import { useAppSelector } from '@/state/hooks';

type Props = { isVisible: boolean; onClose: () => void };

export function ContactDialog({ isVisible, onClose }: Props) {
  const contact = useAppSelector((state) => state.global.contactPerson[0]);
  return (
    <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4} style={styles.card}>
      {contact ? (
        <>
          <SideButton
            title={contact.phone3}
            iconBefore={{ name: 'phone', size: 24 }}
            onPress={() => closeThen(onClose, () => dial(contact.phone3), 400)}
            containerStyle={styles.button}
          />
          <SideButton
            title={`${contact.name} (Whatsapp)`}
            iconBefore={{ name: 'whatsapp', source: 'fa', size: 24 }}
            onPress={() => closeThen(onClose, () => openUrl(contact.link_wa), 400)}
            containerStyle={styles.button}
          />
        </>
      ) : (
        <EmptyOrError text={language.loadFailed} onRetry={() => void GET_CONTACT_PERSON_ACTION()} />
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12 },
  button: { height: 48 },
});

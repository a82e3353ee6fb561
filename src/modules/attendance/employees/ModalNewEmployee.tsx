import { StyleSheet, Text, View } from 'react-native';
import { closeThen, Modal, Row, StatusBadge } from '@/components/SharedComponents';
import { language } from '@/languages';
import { RED, SPACE, TextStyles, WHITE } from '@/theme';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  onPick: (screen: 'ADD_STAFF_ATTENDANCE_SCREEN' | 'ADD_STAFF_ATTENDANCE_PERSONNEL_SCREEN') => void;
};

export const ModalNewEmployee = ({ isVisible, onClose, onPick }: Props) => (
  <Modal place="bottom" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
    <View style={styles.ways}>
      <Text role="heading" style={[TextStyles.bold2, styles.title]}>
        {language.addStaff}
      </Text>
      <Row
        title="Zemtak POS & Attendance"
        subtitle={language.centralizedAttendance}
        onPress={() => closeThen(onClose, () => onPick('ADD_STAFF_ATTENDANCE_SCREEN'))}
      />
      <Row
        title="Zemtak Personnel"
        subtitle={language.individualAttendance}
        right={<StatusBadge text={language.new} color={WHITE} frame={RED} backgroundColor={RED} />}
        onPress={() => closeThen(onClose, () => onPick('ADD_STAFF_ATTENDANCE_PERSONNEL_SCREEN'))}
      />
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  ways: { padding: SPACE.l, paddingTop: SPACE.s },
  title: { marginBottom: SPACE.m },
});

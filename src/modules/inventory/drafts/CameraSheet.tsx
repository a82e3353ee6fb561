import { CameraView, useCameraPermissions, type BarcodeType } from 'expo-camera';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLACK, SPACE, TextStyles, WHITE } from '@/theme';

type Props = { isVisible: boolean; onClose: () => void; onScan: (code: string) => void };

const barcodeTypes: BarcodeType[] = ['ean13', 'ean8', 'upc_a', 'upc_e', 'code128', 'code39', 'itf14', 'qr'];

/** Reads one barcode with the camera. */
export const CameraSheet = (props: Props) => (
  <Modal place="bottom" isVisible={props.isVisible} onClose={props.onClose} backdropOpacity={0.4}>
    <Text role="heading" style={[TextStyles.bold2, styles.title]}>
      {language.stockDraft.scanWithCamera}
    </Text>
    <Finder {...props} />
  </Modal>
);

function Finder({ isVisible, onClose, onScan }: Props) {
  const [permission, ask] = useCameraPermissions();
  const isRead = useRef(false);
  const canAsk = permission ? !permission.granted && permission.canAskAgain : false;
  useEffect(() => {
    if (canAsk) void ask();
  }, [canAsk, ask]);

  /** The camera goes on telling what it sees until it has closed. */
  function read({ data }: { data: string }) {
    if (isRead.current) return;
    isRead.current = true;
    onClose();
    onScan(data);
  }

  return (
    <View style={styles.finder}>
      {permission?.granted && isVisible && (
        <CameraView
          style={StyleSheet.absoluteFill}
          barcodeScannerSettings={{ barcodeTypes }}
          onBarcodeScanned={read}
        />
      )}
      {permission && !permission.granted && !permission.canAskAgain && (
        <Text style={[TextStyles.semiBoldWhite, styles.refused]}>{language.stockDraft.cameraRefused}</Text>
      )}
      {permission?.granted && <View style={styles.line} />}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { padding: SPACE.l },
  finder: {
    height: 280,
    margin: SPACE.l,
    marginTop: 0,
    borderRadius: 10,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BLACK,
  },
  refused: { padding: SPACE.xl, textAlign: 'center' },
  line: { width: '80%', height: 2, backgroundColor: WHITE, opacity: 0.8 },
});

import { useState } from 'react';
import { View } from 'react-native';
import { sendForm, toForm, UPDATE_RECEIPT_ACTION, UPLOAD_SIGN_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, SwitchBar, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedFile } from '@/platform/files';
import { shrinkPhoto } from '@/platform/media';
import { pinStore } from '@/services/pinStore';
import { SignaturePad } from './SignaturePad';
import { SignaturePicture } from './SignaturePicture';

const MAX_WIDTH = 1024;

async function store(file: PickedFile) {
  const inStore = pinStore();
  const { status, data } = await sendForm(UPLOAD_SIGN_ACTION, toForm({ file }));
  return status ? inStore(() => UPDATE_RECEIPT_ACTION({ signature_image: data?.file })) : { status };
}

export function Signature() {
  const { file } = useParams('SALES_RECEIPT_NAVIGATOR', 'SIGNATURE');
  const texts = language.modSalesReceipt;
  const [view, setView] = useState(0);
  const [drawn, setDrawn] = useState<string>();
  const [picked, setPicked] = useState<PickedFile>();

  async function saveDrawn(uri: string) {
    const inStore = pinStore();
    const small = await shrinkPhoto({ uri }, MAX_WIDTH);
    return inStore(() => store({ ...small, name: 'signature.jpg' }));
  }
  const ready = view === 0 ? drawn && (() => saveDrawn(drawn)) : picked && (() => store(picked));

  return (
    <FormScreen onSave={ready || undefined}>
      <SwitchBar bars={[texts.draw, texts.upload]} index={view} onChange={setView} />
      {/* Hidden rather than unmounted, so that the drawing survives a tab switch. */}
      <View style={view !== 0 && { display: 'none' }}>
        <SignaturePad isEmpty={!drawn} onDraw={setDrawn} />
      </View>
      {view === 1 && <SignaturePicture storedUri={file?.uri} picked={picked} onPick={setPicked} />}
    </FormScreen>
  );
}

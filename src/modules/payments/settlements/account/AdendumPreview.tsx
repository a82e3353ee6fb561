import { Image } from 'expo-image';
import { useParams } from '@/components/SharedComponents';

export function AdendumPreview() {
  const { image } = useParams('SETTLEMENT_NAVIGATOR', 'ADENDUM_PREVIEW_SETTLEMENT_SCREEN');
  return <Image source={{ uri: image }} contentFit="contain" style={{ flex: 1, margin: 12 }} />;
}

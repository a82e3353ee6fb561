import { View } from 'react-native';
import { ContainerStyles } from '@/theme';

/** The mailbox, which has no content yet. */
export const Mails = () => <View style={ContainerStyles.container} />;

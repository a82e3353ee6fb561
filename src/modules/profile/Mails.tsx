import { View } from 'react-native';
import { ContainerStyles } from '@/theme';

/** Placeholder: the mailbox has no content yet. */
export const Mails = () => <View style={ContainerStyles.container} />;

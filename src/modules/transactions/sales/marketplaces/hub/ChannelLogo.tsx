/*
 * Draws a channel's picture centred on a coloured disc of the given size, white if the channel
 * names no colour.
 */
import { StyleSheet, View } from 'react-native';
import type { Channel } from '@/actions/ServiceFacade';
import { ImageFallback } from '@/components/SharedComponents';
import { WHITE1 } from '@/theme';

/**
 * Half the side as radius makes a square round: 48 gives a radius of 24, and its picture at 0.75
 * is 36 wide with 18.
 */
const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

export const ChannelLogo = ({ channel, size }: { channel: Channel; size: number }) => (
  <View style={[styles.background, circle(size), { backgroundColor: channel.photo_circle_color || WHITE1 }]}>
    <ImageFallback uri={channel.photo} disabled style={circle(size * 0.75)} />
  </View>
);

const styles = StyleSheet.create({ background: { alignItems: 'center', justifyContent: 'center' } });

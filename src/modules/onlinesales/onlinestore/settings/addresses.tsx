import type { AppAddresses, ChatAddresses, SocialAddresses } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { AddressCard, type Address } from './AddressCard';
import type { Card } from './card';

const SOCIAL: Address<keyof SocialAddresses>[] = [
  { field: 'link_blog', name: 'Blog', icon: 'wordpress' },
  { field: 'link_facebook', name: 'Facebook', icon: 'facebook' },
  { field: 'link_googleplus', name: 'Google Plus', icon: 'google-plus' },
  { field: 'link_instagram', name: 'Instagram', icon: 'instagram' },
  { field: 'link_pinterest', name: 'Pinterest', icon: 'pinterest' },
  { field: 'link_tumblr', name: 'Tumblr', icon: 'tumblr' },
  { field: 'link_twitter', name: 'Twitter', icon: 'twitter' },
  { field: 'link_vimeo', name: 'Vimeo', icon: 'vimeo' },
  { field: 'link_youtube', name: 'Youtube', icon: 'youtube' },
];

const CHATS: Address<keyof ChatAddresses>[] = [
  { field: 'chat_bbm', name: 'BBM', icon: 'comment' },
  { field: 'chat_kakao', name: 'Kakao Talk', icon: 'comment' },
  { field: 'chat_line', name: 'Line', icon: 'comment' },
  { field: 'chat_skype', name: 'Skype', icon: 'skype' },
  { field: 'chat_wechat', name: 'WeChat', icon: 'wechat' },
  { field: 'chat_whatsapp', name: 'WhatsApp', icon: 'whatsapp' },
  { field: 'chat_ym', name: 'Yahoo Messenger', icon: 'yahoo' },
];

const APPS: Address<keyof AppAddresses>[] = [
  { field: 'link_android_app', name: 'Android (Google Play)', icon: 'android' },
  { field: 'link_ios_app', name: 'iOS (App Store)', icon: 'apple' },
];

export const CardSocialNetwork = (card: Card) => (
  <AddressCard
    {...card}
    title={language.socialNetwork}
    addresses={SOCIAL}
    adding={{ title: language.addSocialNetwork, chooser: language.socialMedia }}
    valueTitle={language.urlAddress}
  />
);

export const CardChatting = (card: Card) => (
  <AddressCard
    {...card}
    title={language.chatting}
    addresses={CHATS}
    adding={{ title: language.addChattApp, chooser: language.chatApp }}
    valueTitle={`ID/${language.phoneNumber}`}
  />
);

export const CardMobileApp = (card: Card) => (
  <AddressCard {...card} title={language.mobileApp} addresses={APPS} valueTitle="Link URL" />
);

// Android gets its push token from expo-notifications, and a second messaging service would take its messages.
const firebase = {
  platforms: { android: null, ...(process.env.ZEMTAK_IOS_GOOGLE_SERVICES_FILE ? {} : { ios: null }) },
};

/** Native libraries that are linked on one platform only. */
module.exports = {
  dependencies: {
    '@react-native-firebase/app': firebase,
    '@react-native-firebase/messaging': firebase,
  },
};

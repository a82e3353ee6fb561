import '@expo/metro-runtime';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

const Root = createStackNavigator();
const Drawer = createDrawerNavigator();

const First = () => <Text testID="first">First screen</Text>;

const Home = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="First" component={First} />
  </Drawer.Navigator>
);

/** Baseline for the benchmark: a minimal app with the same navigators, a drawer in a stack. */
registerRootComponent(() => (
  <NavigationContainer>
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="Home" component={Home} />
    </Root.Navigator>
  </NavigationContainer>
));

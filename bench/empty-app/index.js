// The least app with the same navigation: a native stack that holds tabs, and one text.
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();

const First = () => createElement(Text, { testID: 'first-text' }, 'Hello');
const Tabs = () =>
  createElement(Tab.Navigator, null, createElement(Tab.Screen, { name: 'First', component: First }));

registerRootComponent(() =>
  createElement(
    NavigationContainer,
    null,
    createElement(Stack.Navigator, null, createElement(Stack.Screen, { name: 'Tabs', component: Tabs })),
  ),
);

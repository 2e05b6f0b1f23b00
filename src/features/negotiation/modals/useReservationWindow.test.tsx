import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Observable } from 'rxjs';
import { setupTranslations } from '@/translations/i18n';
import { NegotiationSellerDeclineRequestModal } from '../NegotiationSellerDeclineRequestModal';

const Stack = createNativeStackNavigator();

test('a second press before the first one is drawn sends nothing', async () => {
  setupTranslations('en-GB');
  const request = jest.fn(() => new Observable<never>(() => {}));
  const client = new ApolloClient({ link: new ApolloLink(request), cache: new InMemoryCache() });
  render(
    <ApolloProvider client={client}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="Decline"
            component={NegotiationSellerDeclineRequestModal}
            initialParams={{ channelId: 'c' }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  );
  const button = screen.getByRole('button', { name: /decline request/ });
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(request).toHaveBeenCalledTimes(1);
});

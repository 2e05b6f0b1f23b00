import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { print } from 'graphql';
import type { ContextType, PropsWithChildren } from 'react';
import { of } from 'rxjs';
import { fillSelection } from '@/services/session/testing/fillSelection';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { UserDispatchContext, UserStateContext } from '@/services/user/userContexts';
import { setupTranslations } from '@/translations/i18n';
import { useMyAccountProfileContactDetails } from './useMyAccountProfileContactDetails';

setupTranslations('en');

const number = (digits: string) => ({ countryCode: '+44', number: digits, extension: '' });
const user = {
  __typename: 'User',
  id: 'ann',
  contactDetails: {
    email: 'ann@demo.example',
    phoneNumber: number('7700900111'),
    secondaryPhoneNumber: number('7700900222'),
    locationV3: {
      formatted: 'Frome',
      raw: '{}',
      postalCode: 'BA11 1AA',
      coordinates: { latitude: 51, longitude: -2 },
    },
  },
} as unknown as MinimalUserFragment;

const sent: Record<string, unknown>[] = [];
let record = user;
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(({ operationName, variables, query }) => {
    if (variables.input) sent.push(variables.input);
    if (operationName === 'DeletePhoneNumber')
      record = { ...user, contactDetails: { ...user.contactDetails, secondaryPhoneNumber: null } };
    const updateUser = { user: null, emailChanged: false };
    return of({
      data: fillSelection(print(query), { me: record, deletePhoneNumber: true, updateUser }),
    });
  }),
});
const navigation = { isFocused: () => true, addListener: () => () => {} } as unknown as NonNullable<
  ContextType<typeof NavigationContext>
>;
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={navigation}>
    <ApolloProvider client={client}>
      <UserDispatchContext value={() => {}}>
        <UserStateContext value={{ user }}>{children}</UserStateContext>
      </UserDispatchContext>
    </ApolloProvider>
  </NavigationContext>
);

test('an emptied second number comes back with the next save, a deleted one never', async () => {
  const { result } = renderHook(() => useMyAccountProfileContactDetails(user), { wrapper });
  const { form } = result.current;
  const second = () => form.getValues('secondaryPhoneNumber.number');
  act(() => {
    // As its field does.
    form.register('secondaryPhoneNumber.number');
    form.setValue('secondaryPhoneNumber.number', '');
  });
  await act(() => result.current.onSubmit());
  expect(second()).toBe('7700900222');

  await act(() => result.current.handleDeletePhoneNumber());
  expect(sent).toEqual([{ phoneNumber: number('7700900222') }]);
  expect(second()).toBe('');
  // No new token pair has come: the held record still has the number.
  act(() => form.setValue('availability', 'Evenings'));
  await act(() => result.current.onSubmit());
  expect(sent.at(-1)).toEqual({ contactDetails: { availability: 'Evenings' } });
  expect(second()).toBe('');
});

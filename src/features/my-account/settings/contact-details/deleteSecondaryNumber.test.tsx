import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ContextType, PropsWithChildren } from 'react';
import { of } from 'rxjs';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { UserDispatchContext, UserStateContext } from '@/services/user/userContexts';
import { setupTranslations } from '@/translations/i18n';
import { useMyAccountProfileContactDetails } from './useMyAccountProfileContactDetails';

setupTranslations('en');

const number = (digits: string) => ({ countryCode: '+44', number: digits, extension: '' });
const user = {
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
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: new ApolloLink(({ variables }) => {
    sent.push(variables.input);
    return of({ data: { deletePhoneNumber: true, updateUser: { user: null, emailChanged: false } } });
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
  const save = async () => {
    await act(() => result.current.onSubmit());
    return sent.at(-1)?.contactDetails;
  };
  act(() => {
    // As its field does.
    result.current.form.register('secondaryPhoneNumber.number');
    result.current.form.setValue('secondaryPhoneNumber.number', '');
  });
  expect(await save()).toMatchObject({ secondaryPhoneNumber: number('7700900222') });

  await act(() => result.current.handleDeletePhoneNumber());
  expect(sent.at(-1)).toEqual({ phoneNumber: number('7700900222') });
  // No new token pair has come: the held record still has the number.
  expect(await save()).not.toHaveProperty('secondaryPhoneNumber');
});

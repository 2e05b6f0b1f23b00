import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { IdVerificationBanner } from '@/features/id-verification/IdVerificationBanner';
import { PetParents } from '@/features/pet-parents/PetParents';
import { FormScrollView } from '@/mobile-ui-library/form/FormScrollView';
import { Spinner } from '@/mobile-ui-library/loader/Spinner';
import { MY_ACCOUNT_ROUTE } from '@/navigation/routes';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { FeatureFlags } from '@/services/flags/FeatureFlags';
import { useFeatureFlag } from '@/services/flags/useFeatureFlag';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { MyProfileBreeds } from './breeds/MyProfileBreeds';
import type { MyProfileParams } from './myAccountParams';
import { MyProfileBasics } from './profile/MyProfileBasics';
import { MyProfileHeader } from './profile/MyProfileHeader';
import { ProfileTabs } from './profile/ProfileTabs';
import { profileUpdateStartedAmplitudeEvent } from './profile/profileEvents';
import { useMyAccountProfileBasics } from './profile/useMyAccountProfileBasics';
import { UnsavedChangesGuard } from './UnsavedChangesGuard';
import { useFormUnsavedChanges } from './useFormUnsavedChanges';
import { useFreshRecord } from './useFreshRecord';
import { useLastUser } from './useLastUser';

const tabs = [
  { key: 'myAccount:profile.tabs.basics', value: 'Basics' },
  { key: 'myAccount:profile.tabs.parents.tabName', value: 'PetParents' },
  { key: 'myAccount:profile.tabs.breeds', value: 'Breeds' },
] as const;
type MyProfileTab = (typeof tabs)[number]['value'];

/** The editor of the page that buyers see. */
export const MyProfileScreen = () => {
  const { profileUpdateRoute: route = 'Unknown' } = useUnwrapParams<MyProfileParams>();
  const user = useLastUser();
  useEffect(() => {
    profileUpdateStartedAmplitudeEvent({ route });
  }, [route]);
  return (
    <UnsavedChangesGuard>
      <FormScrollView className="flex-1 bg-surface-background">
        <IdVerificationBanner />
        {user ? <MyProfile key={user.id} user={user} /> : <Spinner size="large" className="p-500" />}
      </FormScrollView>
    </UnsavedChangesGuard>
  );
};

const MyProfile = ({ user }: { user: MinimalUserFragment }) => {
  const navigation = useNavigation();
  const hasTabs = useFeatureFlag(FeatureFlags.PetParents);
  useFreshRecord();
  const [tab, setTab] = useState<MyProfileTab>('Basics');
  // Above the tabs: what was typed in one is still there after a look at another.
  const basics = useMyAccountProfileBasics(user);
  const { form, onSubmit } = basics;
  useFormUnsavedChanges({
    isChanged: form.formState.isDirty,
    validate: async () => {
      const isValid = await form.trigger();
      if (!isValid) setTab('Basics');
      return isValid;
    },
    save: onSubmit,
  });
  const contents = {
    Basics: () => <MyProfileBasics user={user} basics={basics} />,
    PetParents: () => <PetParents />,
    Breeds: () => <MyProfileBreeds />,
  };
  return (
    <>
      <MyProfileHeader
        user={user}
        onViewProfile={() => navigation.navigate(MY_ACCOUNT_ROUTE.User, { userId: user.id })}
      />
      {hasTabs ? (
        <ProfileTabs tabs={tabs} chosen={tab} onChoose={setTab}>
          {({ tab }) => <View className="p-300">{contents[tab]()}</View>}
        </ProfileTabs>
      ) : (
        <View className="p-300">{contents.Basics()}</View>
      )}
    </>
  );
};

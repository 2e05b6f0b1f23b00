/*
 * Shows the form for the basic profile and, when the media have failed to load, a notice with a
 * retry button above it. State and actions come in as `basics`, the result of
 * `useMyAccountProfileBasics`; this component keeps none itself, so the form belongs to whoever
 * calls the hook.
 */
import { View } from 'react-native';
import { Button } from '@/mobile-ui-library/button/Button';
import { getFailureKey } from '@/services/graphql/getFailureKey';
import { isBreederOrFeaturedBreeder } from '@/services/user/isBreeder';
import type { MinimalUserFragment } from '@/services/user/user.generated';
import { marketplace } from '@/sites';
import { t } from '@/translations/i18n';
import { MyAccountProfileForm } from '../form/MyAccountProfileForm';
import { FormStepTip } from '../media/FormStepTip';
import { getFields } from './profileFields';
import type { useMyAccountProfileBasics } from './useMyAccountProfileBasics';

type Props = { user: MinimalUserFragment; basics: ReturnType<typeof useMyAccountProfileBasics> };

/**
 * The notice doesn't replace the form, so the texts can still be edited and saved while the media
 * are missing. The media field shows as loading only for a breeder or featured breeder.
 */
export const MyProfileBasics = ({ user, basics }: Props) => {
  const { form, media, loading, shouldDisableSubmit, handleSubmit } = basics;
  return (
    <View className="rounded-[8px] bg-surface-primary p-300">
      {media.failure !== undefined && (
        <View className="mb-300 gap-200">
          <FormStepTip
            iconName="NoPicture"
            text={t(getFailureKey(media.failure, 'common:unknownErrorMobile'))}
          />
          <Button variant="secondary" className="self-start" loading={media.isLoading} onPress={media.retry}>
            {t('common:tryAgain')}
          </Button>
        </View>
      )}
      <MyAccountProfileForm
        form={form}
        fields={getFields(marketplace, media.isLoading && isBreederOrFeaturedBreeder(user))}
        loading={loading}
        disableSubmit={shouldDisableSubmit}
        onSubmit={handleSubmit}
      />
    </View>
  );
};

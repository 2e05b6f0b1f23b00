/*
 * Shows the wizard's current step and passes presses, searches and resets on to
 * `useListingsFiltersWizard`. The route's params bring the default value and the callbacks, so
 * whoever opens the screen decides what becomes of the choices. The hook gives back the steps and
 * the current one, from which the header, the optional search field and the options are drawn.
 */
import { View } from 'react-native';
import { BaseScreen } from '@/mobile-ui-library/base/BaseScreen';
import { colors } from '@/mobile-ui-library/theme/theme';
import { useUnwrapParams } from '@/navigation/useUnwrapParams';
import { findPreselectedActiveCategories } from '@/shared-frontend/search/getInitialListingsSearchCriteria';
import { categoriesInfo, marketplace } from '@/sites';
import { getLanguage, t } from '@/translations/i18n';
import { ListingsFiltersWizardHeader } from './ListingsFiltersWizardHeader';
import { ListingsFiltersWizardSearch } from './ListingsFiltersWizardSearch';
import { useListingsFiltersWizard } from './useListingsFiltersWizard';
import { WizardOptions } from './WizardOptions';
import { WizardPager } from './WizardPager';
import type { WizardParams } from './WizardParams';

/**
 * Stands in for `onChange` when the opener passes none, so the hook can report without asking.
 */
const ignore = () => {};

/** Leads to a category and a breed, one choice a page. */
export const ListingsFiltersWizard = () => {
  const { defaultValue, onChange = ignore, onSearch } = useUnwrapParams<WizardParams>();
  const { currentStep, steps, onBack, onClick, onReset, onSearchOption } = useListingsFiltersWizard({
    defaultValue,
    onChange,
    onFinish: onSearch,
    t,
    locale: getLanguage(),
    categoriesInfo,
    marketplace,
  });
  // This depends on the marketplace alone, so the layout stays the same while the wizard is open.
  // With a preselected category there is a single list of options, without one a pager that gets
  // all the steps.
  const { categoryLevel1 } = findPreselectedActiveCategories({ marketplace });

  // The step's id as `key` mounts the single list anew at each step, so nothing it holds, such as
  // a scroll position, carries over. Before there is a step the list is empty. Closing goes
  // through `onReset`, so it gives up the choices, while the back button only calls `onBack`.
  return (
    <BaseScreen edges={['bottom']} containerStyle={{ backgroundColor: colors.white }}>
      <ListingsFiltersWizardHeader
        title={currentStep?.title}
        shouldRenderBackButton={!currentStep?.isFirst}
        onGoBack={onBack}
        onCancel={onReset}
      />
      {currentStep?.searchable && <ListingsFiltersWizardSearch onSearchOption={onSearchOption} />}
      {categoryLevel1 ? (
        <View className="flex-1 flex-row">
          <WizardOptions
            key={currentStep?.id}
            isCurrent
            options={currentStep?.filteredOptions ?? []}
            onPress={onClick}
          />
        </View>
      ) : (
        <WizardPager steps={steps} currentStep={currentStep} onPress={onClick} />
      )}
    </BaseScreen>
  );
};

import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { ListingsSearchCriteriaController } from '@/shared-frontend/search/ListingsSearchCriteriaController';
import { marketplace } from '@/sites';
import { setupTranslations } from '@/translations/i18n';
import { ListingsEmptyComponent } from './ListingsEmptyComponent';

setupTranslations('en');

test('a search that fails is read out, and again when another attempt has ended so', () => {
  const nothing = () => {};
  const draw = (error?: Error, refreshing = false) => (
    <ListingsSearchCriteriaController marketplace={marketplace} owner={{ number: 0 }} onChange={nothing}>
      <ListingsEmptyComponent
        {...{ error, refreshing }}
        loading={false}
        onRefresh={nothing}
        onSaveSearchPress={nothing}
      />
    </ListingsSearchCriteriaController>
  );
  const spoken = () => jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls.flat();
  const failure = new Error('Something else');
  render(draw());
  expect(spoken()).toEqual([]);
  for (const isRefreshing of [false, false, true, false]) screen.rerender(draw(failure, isRefreshing));
  expect(spoken()).toEqual(['Unknown error, please try again', 'Unknown error, please try again']);
});

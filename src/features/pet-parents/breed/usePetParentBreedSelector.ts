/*
 * Supplies the breed choice with its data: the site's categories, the breeds of the active one,
 * and the setters for category and search text. The breeds are worked out again on each render, so
 * a change of either state shows at once.
 */
import { useState } from 'react';
import { Attribute } from '@/shared-common/catalogue/Attribute';
import { makeAttributeOptions } from '@/shared-common/catalogue/makeAttributeOptions';
import { PetsSubcategory } from '@/shared-common/enums/PetsSubcategory';
import { makeCategoryLevel2Key } from '@/shared-common/keys/makeCategoryKey';
import { categoriesInfo, marketplace } from '@/sites';
import { t } from '@/translations/i18n';

const { categories } = marketplace.breederDirectory;

export const usePetParentBreedSelector = ({ initialCategoryKey = '' }) => {
  // The key is read on the first render alone. One that the site doesn't list gives way to the
  // site's first category, and to dogs where it lists none.
  const [activeCategory, setActiveCategory] = useState(
    categories.includes(initialCategoryKey) ? initialCategoryKey : (categories[0] ?? PetsSubcategory.Dogs),
  );
  const [searchValue, setSearchValue] = useState('');
  const breeds = makeAttributeOptions({
    attributeName: Attribute.breed,
    category: activeCategory,
    categoriesInfo,
  }).map(({ key, value }) => ({ label: t(key), value }));
  // Keyboards put a blank behind a word that they complete.
  const text = searchValue.trim().toLowerCase();
  // The search looks in the translated label, not in the key, and a blank search lets every breed
  // through.
  return {
    breeds: breeds.filter(({ label }) => label.toLowerCase().includes(text)),
    categories: categories.map((key) => ({ key, label: t(makeCategoryLevel2Key(key)) })),
    activeCategory,
    setActiveCategory,
    setSearchValue,
  };
};

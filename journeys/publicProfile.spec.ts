import { expect, test } from './person';

test('what a seller offers and how others found them can be asked for again', async ({ app, page }) => {
  await app.open({ site: 'kestova' });
  // A long screen draws more of the feed, and holds more than one page of reviews.
  await page.setViewportSize({ width: 390, height: 3000 });
  await page.getByRole('link', { name: 'Calm German Shepherd puppies' }).click();
  await app.control({ next: { operation: 'GetUserProfileListings', status: 500 } });
  await app.control({ next: { operation: 'GetSellerReviewsWithImages', status: 500 } });
  await page.getByRole('button', { name: /View all adverts/ }).click();
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await expect(tryAgain).toHaveCount(2);
  await tryAgain.last().click();
  await tryAgain.click();
  await expect(page.getByRole('heading', { name: /Active Advert/ })).toBeVisible();

  await app.control({ next: { operation: 'GetSellerReviewsWithImages', status: 500 } });
  await page.getByRole('button', { name: 'Show all reviews (10)' }).click();
  const reviews = page.getByTestId('all-reviews-modal-content');
  await reviews.getByRole('button', { name: 'Try again' }).click();
  await expect(reviews.getByTestId(/^review-item-\d/)).toHaveCount(10);
});

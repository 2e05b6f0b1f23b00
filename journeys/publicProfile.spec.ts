import { answerLate } from './loseAnswers';
import { expect, test } from './person';
import { openConversation } from './reservationSteps';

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

test('a report that arrives late leaves the next one, which is being written', async ({ app, page }) => {
  const report = page.getByRole('dialog', { name: 'Report user' }).last();
  const details = report.getByRole('textbox');
  const write = async (text: string) => {
    await page.getByTestId('chat-report-user-button').click();
    await details.fill(text);
  };
  await app.open({ as: 'buyer' });
  await openConversation(page, 'Poppy');
  await page.getByTestId('chat-menu-button-id').click();
  await write('Asks for money before a visit.');
  await answerLate(page, 2000, 'ReportUser');
  await report.getByRole('button', { name: 'Submit' }).click();
  await report.getByRole('button', { name: 'Cancel' }).click();
  await write('And the pet isn’t theirs.');
  await expect(page.getByText('The user has been reported.')).toBeVisible();
  await expect(details).toHaveValue('And the pet isn’t theirs.');
});

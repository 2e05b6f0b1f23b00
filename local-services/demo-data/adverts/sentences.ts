/** What sellers write. `{town}` is filled in. */
export const sentences = {
  homeRaised: [
    'Born and raised in our kitchen, with two children and a very patient cat.',
    'They have met the hoover, the washing machine, the postman and a great many visitors.',
    'Mum lives with us and can be seen with her litter; dad is a friend’s, five minutes away.',
    'They are eating well, sleeping through and starting to use the garden.',
    'Wormed at two, four, six and eight weeks, vet checked and microchipped before they leave.',
    'Each one leaves with a blanket that smells of home, a week’s food and a folder of paperwork.',
    'Lifetime support, and we will always take one of ours back, whatever the reason.',
    'We are in no hurry: the right home matters more to us than the first one.',
    'Come and spend an hour with them in {town}. Tea is included, dog hair too.',
  ],
  kept: [
    'Used to being handled every day and very easy to live with.',
    'Eats well, in good health and seen by our vet this spring.',
    'Sold only because we are moving to a smaller place.',
    'Comes with everything you need for the first weeks and a page of notes on habits and treats.',
    'You are welcome to visit in {town} before you decide, in the evening or at the weekend.',
    'We are happy to answer questions, also from people who have never kept one.',
  ],
  ridden: [
    'Good in traffic, alone and in company, and never sick or sorry in the years with us.',
    'Loads, shoes and clips without a fuss and is kind on the ground.',
    'Hacks out through the woods, pops a log when asked and stands at the gate.',
    'Seen by the dentist and the saddler this spring; vaccinations are up to date.',
    'A vetting is welcome. A good home comes before the price.',
    'Can be tried in our arena and out on the tracks around {town}.',
  ],
  used: [
    'Well looked after, cleaned and oiled, and stored in a dry tack room.',
    'Some marks of honest use, which you can see in the pictures; nothing that matters.',
    'Fits as it should; we only sell because the horse has changed shape.',
    'Collect in {town} or I post it at cost, tracked and insured.',
    'Bought new from a dealer; I still have the receipt.',
  ],
  offered: [
    'We keep it small: a few good people, tidy paddocks and a kettle that is always on.',
    'References from people who have been with us for years.',
    'Close to {town}, with parking for a lorry and forest tracks from the gate.',
    'Ring or write and come and see for yourself; we like to know who we work with.',
  ],
};

/** What a buyer has told of themselves, to sellers of dogs and of cats. */
export const buyersAnswers = {
  hadDogsBefore: 'yesThisBreed',
  hadCatsBefore: 'yes',
  haveOtherPets: 'true',
  otherPetType: 'A very old tortoise',
  howLongPetWillBeAlone: 'lessThanTwoHours',
  livingEnvironment: 'flatWithPrivateGarden',
  catEnvironment: 'mostlyIndoor',
};

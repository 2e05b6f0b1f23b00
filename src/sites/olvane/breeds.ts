export const horseBreeds = `
  americanCurly americanQuarter andalusian arabianHorse ardennes caspianHorse clydesdale cold-bloodTrotter
  connemara dartmoor exmoor fjordHorse friesian gotlandPony haflinger hanoverian holstein icelandicHorse
  irishCob kWPN lipizzaner lusitano miniature morgan mustang newForest northSwedishHorse oldenburg otherBreed
  paint pRE ridingPony russianBasjkir shetlandPony shire swedishThoroughbred swedishWarmBlood tinker trakehner
  warmbloodHalfblood welsh
`;

export const horseCountries = `
  albania andorra armenia austria azerbaijan belarus belgium bosniaAndHerzegovina bulgaria croatia cyprus
  czechRepublic denmark estonia finland france georgia germany greece hungary iceland ireland italy latvia
  liechtenstein lithuania luxembourg macedonia malta moldova monaco montenegro netherlands norway poland
  portugal romania russia sanMarino serbia slovakia slovenia southAfrica spain sweden switzerland turkey uK
  ukraine uSA
`;

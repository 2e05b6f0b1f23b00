/** Breeds that people mostly look for, the first ones more often. */
export const popular: Record<string, string[]> = {
  'pets.dogs':
    `labradorRetriever cockapoo cockerSpaniel frenchBulldog goldenRetriever dachshund miniatureDachshund
cavapoo englishSpringerSpaniel borderCollie jackRussell beagle pug germanShepherd whippet borderTerrier
hungarianVizsla labradoodle cavalierKingCharlesSpaniel miniatureSchnauzer pomeranian staffordshireBullTerrier
siberianHusky westHighlandTerrier toyPoodle samoyed dalmatian welshCorgiPembroke berneseMountainDog boxer
rottweiler goldendoodle shihTzu chihuahua englishBulldog sprocker`.split(/\s+/),
  'pets.cats':
    `britishShorthair maineCoon ragdoll bengal domesticShorthair siamese siberian norwegianForestCat persian
scottishFold russianBlue birman burmese sphynx`.split(/\s+/),
  'pets.horses':
    `irishCob welsh connemara arabianHorse irishDraught shetlandPony haflinger icelandicHorse newForest
friesian swedishWarmBlood fjordHorse hanoverian`.split(/\s+/),
  'pets.fish': ['goldfish', 'fancyGoldfish', 'koiCarp', 'bettas', 'tetras', 'platies', 'angelfish'],
  'accessories.horseEquipment': ['saddles', 'bridle', 'quilts', 'stirrups'],
  'accessories.riderEquipment': ['boots'],
  'pets.rodents': ['guineaPig', 'hamster', 'gerbil'],
  'pets.reptiles': ['hermannTortoise', 'tortoise', 'terrapin', 'turtle'],
};

/** Mother and father of the usual crosses. */
export const parentsOfCross: Record<string, [string, string]> = {
  cockapoo: ['cockerSpaniel', 'toyPoodle'],
  cavapoo: ['cavalierKingCharlesSpaniel', 'toyPoodle'],
  labradoodle: ['labradorRetriever', 'standardPoodle'],
  goldendoodle: ['goldenRetriever', 'standardPoodle'],
  sprocker: ['englishSpringerSpaniel', 'cockerSpaniel'],
};

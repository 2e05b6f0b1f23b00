export const birdBreeds = `
  budgerigars canaries cockatiels cockatoo conures doves finches lories lorikeets lovebirds macaws mixedBreed
  parakeets parrots pigeons ringnecks softbills
`;

export const catBreeds = `
  abyssinian aegean americanBobtail americanCurl americanShorthair americanWirehair aphroditeGiant arabianMau
  arcticCurl asian australianMist balinese bengal birman bombay bramble brazilianShorthair britishLonghair
  britishShorthair burmese burmilla californiaSpangled chantilly-tiffany chartreux chausie cornishRex devonRex
  domesticShorthair dwelf egyptianMau european exotic germanRex havanaBrown highlander himalayan
  japaneseBobtail keetso khaoManee korat koreanBobtail kornJa kurilianBobtail laPerm lykoi maineCoon manx
  minskin mixedBreed munchkin napoleon nebelung nevaMasquerade norwegianForestCat ocicat ojosAzules oregonRex
  oriental perdoll persian peterbald pixieBob ragaMuffin ragamese ragcoon ragdoll russianBlue savannah
  scottishFold selkirkRex serengeti siamese siberian singapura snowshoe sokoke somali sphynx suffolk suphalak
  thai tibetan tiffanie tonkinese toybob toyger turkishAngora turkishVan ukrainianLevkoy yorkChocolate
`;

export const dogBreeds = `
  affenpinscher afghanHound airedaleTerrier akita alapahaBlueBloodBulldog alaskanMalamute americanBullStaffy
  americanBulldog americanBully americanCockerSpaniel anatolianShepherd aussiedoodle australianCattleDog
  australianKelpie australianLabradoodle australianShepherd australianSilkyTerrier australianTerrier azawakh
  bandog barbet basenji bassetBleuDeGascogne bassetFauveDeBretagne bassetGriffonVendeen bassetHound
  bavarianMountainHound beagle beaglier beardedCollie beauceron bedlingtonTerrier belgianShepherdDog
  bergamasco bernedoodle berneseMountainDog bichonFrise biewerTerrier bloodhound bocker boerboel bolognese
  borador borderCollie borderTerrier bordoodle borzoi bostonTerrier bouvierDesFlandres boxer boxweiler
  braccoItaliano braqueDuBourbonnais braqueD’Auvergne briard brittanySpaniel bullTerrier bullmastiff
  cairnTerrier caledonianWolfalike canaanDog canadianEskimoDog caneCorso catahoulaLeopardDog catalanSheepdog
  caucasianShepherdDog cavaTzu cavachon cavalierKingCharlesSpaniel cavapoo cavapoochon centralAsianShepherd
  ceskyTerrier chesapeakeBayRetriever chihuahua chineseCrested chineseRedDog chipoo chiweenie chorkie chowChow
  chug cirnecoDellEtna clumberSpaniel cockalier cockapoo cockerSpaniel cockerdor coonhound cotonDeTulear
  curlyCoatedRetriever dachshund dalmatian dandieDinmontTerrier deerhound dobermann dogueDeBordeaux
  dorsetOldeTymeBulldogge doubleDoodle doxiepoo englishBullTerrier englishBulldog englishSetter
  englishSpringerSpaniel englishToyTerrier entlebucherMountainDog estrelaMountainDog eurasier fieldSpaniel
  finnishLapphund finnishSpitz flatCoatedRetriever foxTerrier foxhound frenchBulldog frug
  germanLonghairedPointer germanShepherd germanShorthairedPointer germanSpitz germanWirehairedPointer
  giantSchnauzer glenOfImaalTerrier goldador goldenMountainDog goldenRetriever goldenShepherd goldendoodle
  gordonSetter grandBleuDeGascogne greatDane greatDanoodle greaterSwissMountainDog greenlandDog greyhound
  griffonBruxellois hamiltonstovare harrier havanese havapoo highland hovawart hungarianKuvasz hungarianPuli
  hungarianPumi hungarianVizsla huntaway huskita ibizanHound irishDoodle irishSetter irishTerrier
  irishWaterSpaniel irishWolfhound italianGreyhound italianSpinone jackChi jackRussell jackapoo jackshund
  jagdterrier japaneseAkitaInu japaneseChin japaneseShibaInu japaneseSpitz jug keeshond kerryBlueTerrier
  kingCharlesSpaniel kishuDog kokoni komondor kooikerhondje koreanJindo korthalsGriffon kromfohrlander
  labradoodle labradorRetriever lagottoRomagnolo lakelandTerrier lancashireHeeler largeMunsterlander
  leonberger lhasaApso lhasapoo lowchen lurcher malshi maltese maltipom maltipoo manchesterTerrier
  maremmaSheepdog mastiff mexicanHairless mi-ki miniatureAmericanShepherd miniatureBullTerrier
  miniatureDachshund miniatureGoldendoodle miniaturePinscher miniaturePoodle miniatureSchnauzer mixedBreed
  morkie mudi neapolitanMastiff newfoundland newfypoo norfolkTerrier northernInuit norwegianBuhund
  norwegianElkhound norwichTerrier novaScotiaDuckTollingRetriever oldEnglishSheepdog oldTymeBulldog
  oldeEnglishBulldogge otterhound papillon parsonRussell patterdaleTerrier patterjack pekingese pharaohHound
  picardySpaniel pinscherGerman plummerTerrier pointer polishLowlandSheepdog pomapoo pomchi pomeranian pomsky
  poochon poodle portuguesePodengo portugueseSheepdog portugueseWaterDog presaCanario pug pugapoo puggle
  pyreneanMastiff pyreneanMountainDog pyreneanSheepdog rhodesianRidgeback rottweiler roughCollie
  russianBlackTerrier russianToyTerrier saarloosWolfdog saintBerdoodles saintBernard saluki samoyed schipperke
  schnauzer schnoodle scottishTerrier sealyhamTerrier segugioItaliano sharPei sheepadoodle sheprador shepsky
  shetlandSheepdog shichon shihTzu shihpoo shorkie shortyBull siberianHusky skyeTerrier sloughi smoothCollie
  softCoatedWheatenTerrier spanishWaterDog sportingLucasTerrier springador sprocker sprollie sproodle
  stabyhoun staffordshireBullTerrier standardPoodle sussexSpaniel swedishLapphund swedishVallhund tamaskan
  thaiRidgeback tibetanMastiff tibetanSpaniel tibetanTerrier toyPoodle turkishKangal utonagan weimaraner
  welshCollie welshCorgiCardigan welshCorgiPembroke welshSpringerSpaniel welshTerrier westHighlandTerrier
  westiepoo whippet whiteSwissShepherd yochon yorkiepoo yorkshireTerrier zuchon
`;

export const fishBreeds = `
  angelfish barbs bettas brackishFish butterflyFish catfish cichlids corys crabs cyprinids danios discus
  fancyGoldfish goldenOrfes goldfish gouramis hatchetFish killifish koiCarp liveBearers loaches lobsters
  minnows mollies other/MixedBreed pencilFish piranhas platies plecos pondFish pufferfish rainbowFish rasboras
  ricefish sharks shrimps shubunkins snails swordtails tench tetras
`;

export const horseBreeds = `
  americanCurlyHorse americanQuarter americanStandardbred americanWarmblood andalusian angloArab appaloosa
  arabianHorse ardennes austrianWarmblood baroquePinto bavarianWarmblood belgianWarmblood britishWarmblood
  caspianHorse clevelandBay clydesdale cold-bloodTrotter connemara criollo czechWarmblood dales
  danishWarmblood dartmoor englishThoroughbred englishWarmblood exmoor fell fjordHorse frenchTrotter friesian
  gelderland gotlandPony hackney haflinger hanoverian highland hispanoArabian holstein hungarianWarmblood
  icelandicHorse irishCob irishDraught irishSports irishThoroughbred kWPN latvianWarmblood leonhard lewitzer
  lipizzaner lusitano menorquin miniature morgan mustang newForest noriker northSwedishHorse oldenburg
  otherBreed pRE paint palomino pasoFino percheron pintos polishHalfbred polishWarmblood rhinelander
  ridingPony russianBasjkir selleFrancais shetlandPony shire spanishSporthorse suffolkPunch
  swedishThoroughbred swedishWarmblood tinker trakehner trotter welshSectionA welshSectionB welshSectionC
  welshSectionD westphalian wuerttemberger zangersheider
`;

export const horseCountries = `
  afghanistan albania algeria angola argentina armenia australia austria azerbaijan bahrain bangladesh belarus
  belgium benin bhutan bolivia bosniaAndHerzegovina botswana brazil bulgaria burkinaFaso burundi côteDIvoire
  cambodia cameroon canada centralAfricanRepublic chad chile china colombia congo(Congo-brazzaville) costaRica
  croatia cuba cyprus czechia(CzechRepublic) democraticRepublicOfTheCongo denmark djibouti dominicanRepublic
  ecuador egypt elSalvador equatorialGuinea eritrea estonia swaziland ethiopia fiji finland france gabon
  gambia georgia germany ghana greece guatemala guinea guinea-bissau guyana haiti honduras hungary iceland
  india indonesia iran iraq ireland israel italy jamaica japan jordan kazakhstan kenya kuwait kyrgyzstan laos
  latvia lebanon lesotho liberia libya lithuania luxembourg madagascar malawi malaysia maldives mali malta
  mauritania mauritius mexico moldova monaco mongolia montenegro morocco mozambique myanmar(formerlyBurma)
  namibia nepal netherlands newZealand nicaragua niger nigeria northKorea northMacedonia norway oman pakistan
  palestineState panama papuaNewGuinea paraguay peru philippines poland portugal qatar romania russia rwanda
  saudiArabia senegal serbia sierraLeone singapore slovakia slovenia solomonIslands somalia southAfrica
  southKorea southSudan spain sriLanka sudan suriname sweden switzerland syria tajikistan tanzania thailand
  timor-leste togo trinidadAndTobago tunisia turkey turkmenistan uganda ukraine unitedArabEmirates
  unitedKingdom unitedStatesOfAmerica(USA) uruguay uzbekistan venezuela vietnam yemen zambia zimbabwe
`;

export const invertebrateBreeds = `
  beetles centipedes cockroaches crabs isopods millipedes mixedBreed prayingMantis scorpions slugs snails
  spiders stickInsects tarantulas worms
`;

export const livestockBreeds = `
  alpaca camel cows&Bulls donkey goats llama mixedBreed pig sheep
`;

export const poultryBreeds = `
  chickens ducks emus geese guineaFowl hens mixedBreed patridge peafowl pheasants quail turkeys waterfowl
`;

export const rabbitBreeds = `
  alaska angora argente belgianHares beveran blancDeBouscat blancDeHotot blancDeTermonde britanniaPetite
  britishGiant californian cashmereLop chinchilla chinchillaGiganta continentalGiant deilenaar dutch
  dwarfHotot dwarfLop english englishLop englishSpot flemish frenchLop germanLop giantPapillon goldenGlavcot
  harlequin havana himalayan hulstlander lilac lionhead miniLionLop miniLop mixedBreed netherlandDwarf
  newZealand pointedBeveren polish rex rhinelander sable sallander schwarzgrannen siberian silver silverFox
  smokePearl squirrel sussex swissFox tan thrianta thuringer triColouredDutch vienna
`;

export const reptileBreeds = `
  anole axolotl beardedDragon boaSnake chameleon cornSnake dragon frog garterSnake gecko hermannTortoise
  iguana kingSnake leopardGecko lizard milkSnake mixedBreed monitor newt pythonSnake ratSnake skink snake
  terrapin toad tortoise turtle
`;

export const rodentBreeds = `
  chinchilla degus ferret gerbil guineaPig hamster mixedBreed mouse pygmyHedgehog rat sugarGlider
`;

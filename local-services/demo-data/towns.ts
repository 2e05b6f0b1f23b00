/*
 * Keeps a table of real towns for each site as plain text and turns it into objects on request. A
 * site's name selects its country and its rows; every row is split at the bars, the country is
 * added from the table's head, and the coordinates become numbers. Nothing is cached or shared, so
 * each call parses the text again and hands out new objects. The format is positional: a cell left
 * out or swapped moves into the wrong field without an error.
 */
import type { SiteName } from '@/shared-common/enums/SiteName';

/**
 * One flat shape for all countries, whatever they call their regions. The four name fields run
 * from the largest area to the smallest, and place ids and URL paths are built from them in that
 * order.
 */
export type Town = {
  /**
   * The country's name as its table spells it, such as España or Nederland. The maps code looks up
   * the two-letter code by this exact text, so a changed spelling has to be changed there too.
   */
  country: string;
  adminRegion1: string;
  /**
   * May repeat the town, as in the rows of kestova, or the first region, as for Asturias in
   * quarvit. It is filled in even then, so that paths keep the same depth.
   */
  adminRegion2: string;
  postalTown: string;
  /**
   * Text, not a number: some codes start with a zero, such as 06121 for Perugia, and others hold
   * letters or a space.
   */
  postalCode: string;
  /**
   * Degrees, positive to the north. The tables run from 27.951 for Tampa to 65.584 for Luleå.
   */
  latitude: number;
  /**
   * Degrees, positive to the east and negative to the west, so the minus sign matters: Frome is at
   * -2.321 and Canterbury at 1.079.
   */
  longitude: number;
};

/** First region, second region, town, postcode, latitude, longitude. */
const tables: Record<SiteName, { country: string; towns: string }> = {
  brindlewick: {
    country: 'United Kingdom',
    towns: `England|Somerset|Frome|BA11 1BE|51.228|-2.321
England|Somerset|Taunton|TA1 3PF|51.015|-3.106
England|Somerset|Bath|BA1 1LN|51.381|-2.359
England|Bristol|Bristol|BS1 4ST|51.454|-2.587
England|Devon|Exeter|EX1 1GF|50.725|-3.527
England|Devon|Barnstaple|EX31 1BX|51.080|-4.058
England|Cornwall|Truro|TR1 2HY|50.263|-5.051
England|Dorset|Dorchester|DT1 1UZ|50.715|-2.437
England|Wiltshire|Salisbury|SP1 1DF|51.068|-1.794
England|Hampshire|Winchester|SO23 8UJ|51.063|-1.308
England|Greater London|London|SE1 9TG|51.507|-0.128
England|Greater London|Croydon|CR0 1EA|51.376|-0.098
England|Surrey|Guildford|GU1 3AA|51.236|-0.570
England|Kent|Canterbury|CT1 2RU|51.280|1.079
England|East Sussex|Lewes|BN7 2QS|50.874|0.012
England|Essex|Chelmsford|CM1 1JE|51.736|0.469
England|Suffolk|Ipswich|IP1 1DH|52.057|1.148
England|Norfolk|Norwich|NR2 1NQ|52.628|1.293
England|Cambridgeshire|Ely|CB7 4EJ|52.399|0.262
England|Oxfordshire|Oxford|OX1 1BX|51.752|-1.258
England|Gloucestershire|Stroud|GL5 1AP|51.745|-2.216
England|Herefordshire|Hereford|HR1 2BH|52.056|-2.716
England|Shropshire|Ludlow|SY8 1AS|52.367|-2.718
England|West Midlands|Birmingham|B1 1BB|52.480|-1.902
England|Leicestershire|Loughborough|LE11 3DZ|52.772|-1.206
England|Nottinghamshire|Newark|NG24 1DU|53.076|-0.809
England|Lincolnshire|Lincoln|LN1 3AA|53.234|-0.538
England|Greater Manchester|Manchester|M2 5DB|53.481|-2.242
England|Greater Manchester|Bolton|BL1 1RU|53.578|-2.429
England|Merseyside|Liverpool|L3 1DL|53.408|-2.991
England|Lancashire|Lancaster|LA1 1HT|54.047|-2.801
England|West Yorkshire|Leeds|LS1 3AD|53.801|-1.549
England|North Yorkshire|York|YO1 7HH|53.960|-1.080
England|North Yorkshire|Skipton|BD23 1JQ|53.962|-2.017
England|Cumbria|Kendal|LA9 4ND|54.328|-2.746
England|Tyne and Wear|Newcastle|NE1 7RU|54.978|-1.618
Scotland|City of Edinburgh|Edinburgh|EH1 1YZ|55.953|-3.188
Scotland|Glasgow City|Glasgow|G2 1DU|55.864|-4.252
Scotland|Highland|Inverness|IV1 1HY|57.477|-4.225
Scotland|Perth and Kinross|Perth|PH1 5UH|56.396|-3.437
Wales|Cardiff|Cardiff|CF10 1EP|51.481|-3.179
Wales|Powys|Brecon|LD3 7LA|51.948|-3.391
Wales|Gwynedd|Bangor|LL57 1DS|53.228|-4.128
Northern Ireland|Belfast|Belfast|BT1 5GS|54.597|-5.930`,
  },
  kestova: {
    country: 'Nederland',
    towns: `Noord-Holland|Amsterdam|Amsterdam|1012 JS|52.373|4.893
Noord-Holland|Alkmaar|Alkmaar|1811 KT|52.632|4.753
Noord-Holland|Haarlem|Haarlem|2011 RD|52.381|4.637
Zuid-Holland|Rotterdam|Rotterdam|3011 AD|51.924|4.478
Zuid-Holland|Leiden|Leiden|2312 EZ|52.160|4.497
Zuid-Holland|Gouda|Gouda|2801 JG|52.011|4.710
Utrecht|Utrecht|Utrecht|3512 JE|52.091|5.122
Utrecht|Amersfoort|Amersfoort|3811 LM|52.156|5.388
Gelderland|Arnhem|Arnhem|6811 DG|51.985|5.899
Gelderland|Apeldoorn|Apeldoorn|7311 KZ|52.211|5.970
Overijssel|Zwolle|Zwolle|8011 PK|52.517|6.083
Overijssel|Enschede|Enschede|7511 HX|52.222|6.894
Drenthe|Assen|Assen|9401 HX|52.993|6.564
Groningen|Groningen|Groningen|9712 HM|53.219|6.567
Friesland|Leeuwarden|Leeuwarden|8911 KC|53.201|5.800
Flevoland|Lelystad|Lelystad|8232 VV|52.518|5.471
Noord-Brabant|Eindhoven|Eindhoven|5611 EM|51.441|5.470
Noord-Brabant|Breda|Breda|4811 XS|51.589|4.776
Limburg|Maastricht|Maastricht|6211 CM|50.851|5.691
Zeeland|Middelburg|Middelburg|4331 BK|51.499|3.611`,
  },
  zelmora: {
    country: 'Italia',
    towns: `Lombardia|Milano|Milano|20121|45.464|9.190
Lombardia|Bergamo|Bergamo|24122|45.698|9.677
Piemonte|Torino|Torino|10121|45.070|7.687
Piemonte|Cuneo|Alba|12051|44.700|8.036
Liguria|Genova|Genova|16121|44.405|8.946
Veneto|Verona|Verona|37121|45.438|10.992
Veneto|Padova|Padova|35121|45.407|11.877
Trentino-Alto Adige|Trento|Trento|38122|46.070|11.120
Emilia-Romagna|Bologna|Bologna|40121|44.494|11.343
Emilia-Romagna|Parma|Parma|43121|44.801|10.328
Toscana|Firenze|Firenze|50122|43.770|11.256
Toscana|Siena|Siena|53100|43.318|11.331
Umbria|Perugia|Perugia|06121|43.111|12.389
Marche|Ancona|Ancona|60121|43.616|13.519
Lazio|Roma|Roma|00184|41.903|12.496
Abruzzo|Pescara|Pescara|65121|42.462|14.216
Campania|Napoli|Napoli|80132|40.852|14.268
Puglia|Bari|Bari|70121|41.118|16.872
Sicilia|Palermo|Palermo|90133|38.116|13.361
Sardegna|Cagliari|Cagliari|09124|39.224|9.122`,
  },
  quarvit: {
    country: 'España',
    towns: `Comunidad de Madrid|Madrid|Madrid|28013|40.417|-3.704
Comunidad de Madrid|Madrid|Aranjuez|28300|40.031|-3.603
Cataluña|Barcelona|Barcelona|08002|41.387|2.170
Cataluña|Girona|Girona|17001|41.979|2.821
Comunidad Valenciana|Valencia|Valencia|46002|39.470|-0.376
Comunidad Valenciana|Alicante|Alicante|03002|38.346|-0.491
Andalucía|Sevilla|Sevilla|41004|37.389|-5.984
Andalucía|Granada|Granada|18009|37.177|-3.599
Andalucía|Málaga|Málaga|29015|36.721|-4.421
Aragón|Zaragoza|Zaragoza|50003|41.649|-0.889
Castilla y León|Salamanca|Salamanca|37002|40.970|-5.664
Castilla y León|León|León|24003|42.599|-5.572
Castilla-La Mancha|Toledo|Toledo|45001|39.863|-4.027
Galicia|A Coruña|A Coruña|15003|43.371|-8.396
Galicia|Pontevedra|Vigo|36202|42.241|-8.721
Asturias|Asturias|Oviedo|33003|43.362|-5.850
Cantabria|Cantabria|Santander|39002|43.462|-3.810
País Vasco|Bizkaia|Bilbao|48005|43.263|-2.935
Murcia|Murcia|Murcia|30001|37.992|-1.130
Islas Baleares|Mallorca|Palma|07001|39.570|2.650`,
  },
  olvane: {
    country: 'Sverige',
    towns: `Stockholms län|Stockholm|Stockholm|111 29|59.329|18.069
Stockholms län|Norrtälje|Norrtälje|761 30|59.758|18.705
Uppsala län|Uppsala|Uppsala|753 10|59.859|17.639
Södermanlands län|Nyköping|Nyköping|611 32|58.753|17.008
Östergötlands län|Linköping|Linköping|582 23|58.411|15.622
Jönköpings län|Jönköping|Jönköping|553 16|57.783|14.162
Kronobergs län|Växjö|Växjö|352 30|56.879|14.806
Kalmar län|Kalmar|Kalmar|392 32|56.663|16.357
Gotlands län|Gotland|Visby|621 57|57.635|18.295
Skåne län|Lund|Lund|222 21|55.705|13.191
Skåne län|Kristianstad|Kristianstad|291 32|56.029|14.157
Hallands län|Halmstad|Halmstad|302 42|56.674|12.857
Västra Götalands län|Göteborg|Göteborg|411 10|57.709|11.975
Västra Götalands län|Skara|Skara|532 30|58.386|13.438
Värmlands län|Karlstad|Karlstad|652 24|59.379|13.504
Örebro län|Örebro|Örebro|702 10|59.275|15.214
Västmanlands län|Västerås|Västerås|722 12|59.611|16.545
Dalarnas län|Falun|Falun|791 71|60.607|15.635
Gävleborgs län|Gävle|Gävle|803 11|60.675|17.141
Jämtlands län|Östersund|Östersund|831 31|63.179|14.636
Västerbottens län|Umeå|Umeå|903 26|63.826|20.263
Norrbottens län|Luleå|Luleå|972 38|65.584|22.155`,
  },
  dravenmoor: {
    country: 'United States',
    towns: `New York|Albany County|Albany|12207|42.653|-73.757
New York|Kings County|Brooklyn|11201|40.694|-73.990
Pennsylvania|Lancaster County|Lancaster|17603|40.038|-76.306
Massachusetts|Worcester County|Worcester|01608|42.263|-71.802
Ohio|Franklin County|Columbus|43215|39.961|-82.999
Michigan|Washtenaw County|Ann Arbor|48104|42.281|-83.748
Illinois|Cook County|Chicago|60602|41.878|-87.630
Missouri|Greene County|Springfield|65806|37.209|-93.292
Tennessee|Davidson County|Nashville|37219|36.163|-86.781
North Carolina|Wake County|Raleigh|27601|35.780|-78.639
Georgia|Fulton County|Atlanta|30303|33.749|-84.388
Florida|Orange County|Orlando|32801|28.538|-81.379
Florida|Hillsborough County|Tampa|33602|27.951|-82.457
Texas|Travis County|Austin|78701|30.267|-97.743
Texas|Dallas County|Dallas|75201|32.777|-96.797
Oklahoma|Tulsa County|Tulsa|74103|36.154|-95.993
Colorado|Denver County|Denver|80202|39.739|-104.990
Arizona|Maricopa County|Phoenix|85003|33.448|-112.074
California|Sacramento County|Sacramento|95814|38.582|-121.494
California|Los Angeles County|Los Angeles|90012|34.052|-118.244
Oregon|Multnomah County|Portland|97204|45.515|-122.678
Washington|King County|Seattle|98104|47.606|-122.332`,
  },
};

/**
 * Returns the towns in the order of the rows, so a position in the result stays the same as long
 * as new rows go at the end. Each line break starts a row: a blank line, or a break after the last
 * row, would become a town with empty names. Rows have to begin at the margin, since leading
 * spaces are not trimmed and would end up in the first region.
 */
export const townsOf = (site: SiteName): Town[] =>
  tables[site].towns.split('\n').map((row) => {
    // The defaults turn a missing text cell into an empty string, which keeps the type free of
    // undefined. The coordinates have no default: a row that is too short yields undefined there,
    // and Number makes NaN of it. Cells past the sixth are ignored.
    const [adminRegion1 = '', adminRegion2 = '', postalTown = '', postalCode = '', latitude, longitude] =
      row.split('|');
    // The row "England|Somerset|Frome|BA11 1BE|51.228|-2.321" becomes country United Kingdom,
    // regions England and Somerset, town Frome, postcode BA11 1BE, latitude 51.228 and longitude
    // -2.321.
    return {
      country: tables[site].country,
      adminRegion1,
      adminRegion2,
      postalTown,
      postalCode,
      latitude: Number(latitude),
      longitude: Number(longitude),
    };
  });

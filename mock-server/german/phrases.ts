/*
 * Builds the table that turns English texts into German ones. Some sections are written out here;
 * the pairs for hotel pages and reviews, the names of places and the words for amenities and
 * awards come from their own modules, and all are merged into `phrases` when the module loads.
 * `translate.ts` first looks up a whole text as a key, then takes it apart at commas or sentences,
 * and last tries the keys with `{}` as patterns. A key must therefore equal the English text
 * letter for letter, and a text that matches nothing goes out in English.
 */
import { nameCountryInGerman, nameRegionInGerman, nameTownInGerman } from '../places/germanNames';
import { diningWords } from '../answers/hotelPage/dining';
import { filmWords } from '../answers/hotelPage/film';
import { ruleWords } from '../answers/hotelPage/houseRules';
import { newsWords } from '../answers/hotelPage/news';
import { spaceWords } from '../answers/hotelPage/spaces';
import { storyWords } from '../answers/hotelPage/story';
import { accessibleFeatures, amenities, awards } from '../world/amenities';
import { hotels } from '../world/hotels';
import { reviewWords } from '../world/reviews';

/** What guests read of hotels, rooms and rates. `{}` stands for anything, which keeps its place. */

const rooms = {
  '1 King Bed': '1 Kingsize-Bett',
  '1 Queen Bed': '1 Queensize-Bett',
  '2 Queen Beds': '2 Queensize-Betten',
  '2 Double Beds': '2 Doppelbetten',
  '1 King and 2 Queen Beds': '1 Kingsize- und 2 Queensize-Betten',
  '1 King Bed with Balcony': '1 Kingsize-Bett, Balkon',
  '1 King Bed with Living Room': '1 Kingsize-Bett, Wohnzimmer',
  '{} with Kitchen': '{}, Küche',
  'Non-Smoking': 'Nichtraucher',
  Smoking: 'Raucher',
  Accessible: 'Barrierefrei',
  'High Floor': 'Hohe Etage',
  'Second Floor': 'Zweite Etage',
  'Lake Wing': 'Seeflügel',
  'Garden Wing': 'Gartenflügel',
  'Palm Court': 'Palmenhof',
  'North Tower': 'Nordturm',
  'South Tower': 'Südturm',
  'Old House': 'Altes Haus',
  'Suite with Sofa Bed': 'Suite mit Schlafsofa',
  'Deluxe Room': 'Deluxe-Zimmer',
  'City View Room': 'Zimmer mit Stadtblick',
  'Garden Room': 'Gartenzimmer',
  'Pool View Room': 'Zimmer mit Poolblick',
  'Corner Suite': 'Ecksuite',
  'Studio Suite': 'Studio-Suite',
  'One-Bedroom Suite': 'Suite mit Schlafzimmer',
  'One-Bedroom Condo': 'Apartment mit 1 Schlafzimmer',
  'Two-Bedroom Condo': 'Apartment mit 2 Schlafzimmern',
};

/**
 * These also turn up as parts of rows separated by commas, and a row is put together only if every
 * part is found: `1 Queen Bed, Accessible, Roll-In Shower, Non-Smoking` takes three parts from
 * `rooms` and `Roll-In Shower` from here. One unknown part is enough to keep the others from being
 * translated as well. Words that read the same in German, such as `Minibar` and `Safe`, need an
 * entry for the same reason.
 */
const roomFeatures = {
  '2 Bathrooms': '2 Badezimmer',
  'Air Conditioning': 'Klimaanlage',
  'Alarm Clock': 'Wecker',
  Balcony: 'Balkon',
  Bathrobes: 'Bademäntel',
  'Bathroom Grab Bars': 'Haltegriffe im Bad',
  Bathtub: 'Badewanne',
  'City View': 'Stadtblick',
  'Coffee/Tea Maker': 'Kaffee- und Teekocher',
  Desk: 'Schreibtisch',
  Dishwasher: 'Geschirrspüler',
  'Full Kitchen': 'Voll ausgestattete Küche',
  HDTV: 'HD-Fernseher',
  'Hair Dryer': 'Haartrockner',
  Iron: 'Bügeleisen',
  'Ironing Board': 'Bügelbrett',
  'Living Room': 'Wohnzimmer',
  Microwave: 'Mikrowelle',
  'Mini-Refrigerator': 'Kleiner Kühlschrank',
  Minibar: 'Minibar',
  Patio: 'Terrasse',
  'Pool View': 'Poolblick',
  'Rain Shower': 'Regendusche',
  Refrigerator: 'Kühlschrank',
  'Roll-In Shower': 'Bodengleiche Dusche',
  Safe: 'Safe',
  'Separate Sitting Area': 'Sitzecke',
  'Sofa Bed': 'Schlafsofa',
  Stovetop: 'Kochfeld',
  'Turndown Service': 'Aufdeckservice',
  'Visual Emergency Alarm': 'Sichtbarer Notfallalarm',
};

/**
 * Names and descriptions are looked up whole before they are split, so the commas inside a
 * sentence do no harm. The entry that starts with `{}` works as a pattern: from `AAA Rate. Please
 * bring proof of your membership or status.` it captures `AAA Rate`, which is translated in turn,
 * and the result is `AAA-Preis. Bitte bringen Sie einen Nachweis mit.` The names of such rates
 * therefore need entries of their own, or they stay English within the German sentence.
 */
const rates = {
  Flexible: 'flexibel',
  'Non-Refundable': 'nicht erstattbar',
  'Zandoro Rewards Member Rate': 'Zandoro Rewards Mitgliedspreis',
  'Our price for members: free cancellation, and you earn points.':
    'Unser Preis für Mitglieder: kostenlos stornierbar, und Sie sammeln Punkte.',
  'Zandoro Rewards Corvia Rate': 'Zandoro Rewards Corvia-Preis',
  'The lowest price, for subscribers of Zandoro Rewards Corvia.':
    'Der günstigste Preis, für Abonnenten von Zandoro Rewards Corvia.',
  'Zandoro Rewards Cardholder Rate': 'Zandoro Rewards Preis für Karteninhaber',
  'For holders of the Zandoro Rewards credit card.': 'Für Inhaber der Zandoro Rewards Kreditkarte.',
  'App Only Rate': 'Nur in der App',
  'Sold in the app only, with free cancellation.': 'Nur in der App zu haben, kostenlos stornierbar.',
  'Advance Purchase Rate': 'Frühbucherpreis',
  'Pay now and save. The booking cannot be canceled or changed.':
    'Jetzt zahlen und sparen. Die Buchung kann nicht storniert oder geändert werden.',
  'Best Available Rate': 'Bester verfügbarer Preis',
  'Our flexible price with free cancellation.': 'Unser flexibler Preis, kostenlos stornierbar.',
  'Instant Hold': 'Sofort reserviert',
  'Hold the room for tonight until 6 PM, without a card.':
    'Wir halten das Zimmer für heute Nacht bis 18 Uhr frei, ohne Karte.',
  'AAA Rate': 'AAA-Preis',
  'AARP Member Rate': 'Preis für AARP-Mitglieder',
  'Government Per Diem Rate': 'Behördentarif',
  'Senior Rate': 'Preis ab 60 Jahren',
  'Veteran and Military Rate': 'Preis für Militär und Veteranen',
  '{}. Please bring proof of your membership or status.': '{}. Bitte bringen Sie einen Nachweis mit.',
  'Corporate Rate': 'Firmenpreis',
  'The price agreed with your company.': 'Der mit Ihrer Firma vereinbarte Preis.',
  'Group Rate': 'Gruppenpreis',
  'From the rooms set aside for your group.': 'Aus dem Kontingent Ihrer Gruppe.',
  'Pay part of the night with points.': 'Einen Teil der Nacht mit Punkten zahlen.',
  'Zandoro Rewards Tessaro': 'Zandoro Rewards Tessaro',
  'Zandoro Rewards Tessaro Light': 'Zandoro Rewards Tessaro, weniger Punkte',
  'Pay a smaller part of the night with points.': 'Einen kleineren Teil der Nacht mit Punkten zahlen.',
  'Free Nights': 'Freinächte',
  'A night paid with points alone.': 'Eine Nacht allein für Punkte.',
  'Free Nights for Cardholders': 'Freinächte für Karteninhaber',
  'A night paid with points alone, for a tenth fewer.': 'Eine Nacht allein für Punkte, und zwar ein Zehntel weniger.',
  'Breakfast for Two': 'Frühstück für zwei',
  'Breakfast every morning, served until eleven.': 'Jeden Morgen Frühstück, bis elf Uhr.',
  'Park & Stay': 'Parken inklusive',
  'A parking space in the garage for the whole stay.': 'Ein Stellplatz in der Garage für den ganzen Aufenthalt.',
  'Slow Sunday': 'Langsamer Sonntag',
  'Keep the room until 4 PM on the day you leave.': 'Das Zimmer am Abreisetag bis 16 Uhr behalten.',
};

/**
 * An entry may hold two sentences, as the one about the hold does. It is found only when the text
 * consists of exactly these two: inside a longer text the row is split after each full stop, and
 * neither half is a key in this section. Times are part of the sentence and written out by hand, 3
 * PM as 15 Uhr and 6 PM as 18 Uhr, so a changed hour in the English text needs a new key and a new
 * translation.
 */
const conditions = {
  'Cancel at least 24 hours before 3 PM on the day of arrival, or one night plus tax is charged.':
    'Bitte spätestens 24 Stunden vor 15 Uhr am Anreisetag stornieren, sonst wird eine Nacht zuzüglich Steuern berechnet.',
  'The hold ends by itself at 6 PM on the day of arrival. Nothing is charged.':
    'Am Anreisetag um 18 Uhr verfällt die Reservierung von selbst. Es wird nichts berechnet.',
  'This booking cannot be canceled or changed, and the full price is charged now.':
    'Diese Buchung kann nicht storniert oder geändert werden; der volle Preis wird sofort berechnet.',
  'A valid credit card number and expiry date are needed to guarantee the booking.':
    'Zur Garantie der Buchung brauchen wir eine gültige Kreditkarte mit Ablaufdatum.',
  'Zandoro Rewards Redemption Guarantee': 'Mit Zandoro Rewards Punkten garantiert',
  'The room is held until 6 PM on the day of arrival.': 'Das Zimmer wird am Anreisetag bis 18 Uhr freigehalten.',
};

/**
 * The gap takes the number and leaves the percent sign to the phrase, because German puts a space
 * before it: `Sales Tax 8.5%` becomes `Verkaufssteuer 8.5 %`. The number itself is not
 * reformatted, since a text without two letters in a row is returned as it is, so the decimal
 * point stays. Charges without `{}` are matched only when they come without a rate; `City Tax 5%`
 * would not find `City Tax`.
 */
const charges = {
  'Accommodation Tax {}%': 'Beherbergungssteuer {} %',
  'City Tax': 'Citytax',
  'Consumption Tax {}%': 'Verbrauchssteuer {} %',
  'County Tax {}%': 'Bezirkssteuer {} %',
  'Goods and Services Tax {}%': 'Waren- und Dienstleistungssteuer {} %',
  'Local Tax {}%': 'Ortstaxe {} %',
  'Lodging Tax {}%': 'Übernachtungssteuer {} %',
  'Municipality Fee {}%': 'Gemeindeabgabe {} %',
  'Occupancy Tax {}%': 'Belegungssteuer {} %',
  'Resort Fee': 'Resortgebühr',
  'Sales Tax {}%': 'Verkaufssteuer {} %',
  'Service Charge {}%': 'Servicegebühr {} %',
  'Service Tax {}%': 'Dienstleistungssteuer {} %',
  'State Tax {}%': 'Staatliche Steuer {} %',
  'Tourism Fee': 'Tourismusabgabe',
  'Tourist Tax {}%': 'Kurtaxe {} %',
  'Value Added Tax {}%': 'Mehrwertsteuer {} %',
  'This hotel charges a resort fee of {} for each room and night.':
    'Dieses Hotel berechnet je Zimmer und Nacht eine Resortgebühr von {}.',
  'This hotel charges a tourism fee of {} for each room and night.':
    'Dieses Hotel berechnet je Zimmer und Nacht eine Tourismusabgabe von {}.',
};

/**
 * Short entries are labels, those with `{}` are captions with the name of a hotel in the gap. The
 * German captions set the name off with a comma, which fits any name without an article or a
 * change of case. The name passes through the translation too and stays as it is when nothing
 * matches. Patterns have to match from start to end, so `Pool at {}` does not catch `Spa with
 * indoor pool at {}`, and the order of the two does not matter.
 */
const pictures = {
  Area: 'Umgebung',
  Bar: 'Bar',
  Bathroom: 'Bad',
  Breakfast: 'Frühstück',
  'Exterior View': 'Außenansicht',
  'Fitness Center': 'Fitnessraum',
  'Guest Room': 'Zimmer',
  'Lobby View': 'Lobby',
  'Meeting Room': 'Tagungsraum',
  Restaurant: 'Restaurant',
  Spa: 'Spa',
  'Bar at {}': 'Bar, {}',
  'Breakfast at {}': 'Frühstück, {}',
  'Exterior of {}': 'Außenansicht, {}',
  'Fitness center at {}': 'Fitnessraum, {}',
  'Guest room at {}': 'Zimmer, {}',
  'Lobby of {}': 'Lobby, {}',
  'Meeting room at {}': 'Tagungsraum, {}',
  'Pool at {}': 'Pool, {}',
  'Restaurant at {}': 'Restaurant, {}',
  'Spa with indoor pool at {}': 'Spa mit Innenpool, {}',
  'The area around {}': 'Umgebung, {}',
};

/**
 * The lookup distinguishes capitals: `Check In` is found by its entry here, `Check in` is not. The
 * same goes for `&`, which has to arrive as the plain character.
 */
const labels = {
  'Key Amenities': 'Wichtigste Ausstattung',
  'Hotel & Pet Policies': 'Hausordnung und Haustiere',
  'Check In': 'Check-in',
  'Check Out': 'Check-out',
  'Children Stay Free Policy': 'Kinder übernachten kostenlos',
  'Pet Policy': 'Haustiere',
  'Smoking Policy': 'Rauchen',
};

/**
 * Holds the titles of badges and the sentences that explain them. In `phrases` this section comes
 * after the words of the hotel pages, so its wording wins if both have the same key.
 */
const badges = {
  'Guest Favorite': 'Liebling der Gäste',
  'Among the best rated hotels of its brand.': 'Eines der bestbewerteten Hotels seiner Marke.',
  'This hotel saves water and energy and keeps waste low, checked every year.':
    'Dieses Hotel spart Wasser und Energie und vermeidet Abfall, jedes Jahr geprüft.',
  'Meeting planners earn points here for every qualified event.':
    'Wer hier tagt, sammelt mit jeder anrechenbaren Veranstaltung Punkte.',
};

/** Of a member's activity. "Stay", "Adjustment", "Partner" and "Redemption" stay English: the app filters by them. */
const statement = {
  Purchase: 'Kauf',
  'Award nights: {}': 'Prämiennächte: {}',
  '{} bonus: {}': '{}-Bonus: {}',
  'Canceled award nights: {}': 'Stornierte Prämiennächte: {}',
  'Voucher {}': 'Gutschein {}',
  'Rental car': 'Mietwagen',
  'Weekend offer': 'Wochenendangebot',
  'Points for a missing stay': 'Punkte für einen fehlenden Aufenthalt',
  'Points bought': 'Gekaufte Punkte',
  'Guided tour': 'Stadtführung',
  'Points carried over': 'Übertragene Punkte',
  'Expired points': 'Verfallene Punkte',
  'Qualifying Nights': 'Anrechenbare Nächte',
};

/**
 * Messages are compared character by character, including the apostrophe: `We can’t keep this
 * preference.` has a curved one, `You don't have enough points for this stay.` a straight one.
 * Changing either here without changing the message that is sent would leave guests with the
 * English text. Full stops count as well; `No match found` has none. Messages of two sentences,
 * such as the one about a declined card, are one key and have to arrive as one text.
 */
const refusals = {
  'No match found': 'Nichts gefunden',
  'Please name the dates, the rooms and the guests of your stay.': 'Bitte geben Sie Reisedaten, Zimmer und Gäste an.',
  'Please enter a valid email address.': 'Bitte geben Sie eine gültige E-Mail-Adresse ein.',
  'This email address is already in use.': 'Diese E-Mail-Adresse wird schon verwendet.',
  'This partner number belongs to another account.': 'Diese Partnernummer gehört zu einem anderen Konto.',
  'We can’t keep this preference.': 'Diese Präferenz können wir nicht speichern.',
  'This code is not right. Please try again.': 'Dieser Code ist nicht richtig. Bitte versuchen Sie es noch einmal.',
  'You are already registered for this offer.': 'Sie sind für dieses Angebot schon registriert.',
  'This offer code is not valid.': 'Dieser Angebotscode ist nicht gültig.',
  'This offer has ended.': 'Dieses Angebot ist beendet.',
  'This offer is not open to your account.': 'Dieses Angebot gilt für Ihr Konto nicht.',
  'Something went wrong on our side.': 'Bei uns ist etwas schiefgegangen.',
  'The room or rate you selected is no longer available. Please choose another.':
    'Das gewählte Zimmer oder der Preis ist nicht mehr verfügbar. Bitte wählen Sie neu.',
  'The price of this room has changed. Please choose it again.':
    'Der Preis dieses Zimmers hat sich geändert. Bitte wählen Sie es noch einmal.',
  'Please sign in again to book as this member.': 'Bitte melden Sie sich neu an, um als dieses Mitglied zu buchen.',
  'Please choose a card for this booking.': 'Bitte wählen Sie eine Karte für diese Buchung.',
  'Your card was declined. Please choose another one.': 'Ihre Karte wurde abgelehnt. Bitte wählen Sie eine andere.',
  'Please check your Zandoro Direct number.': 'Bitte prüfen Sie Ihre Zandoro-Direct-Nummer.',
  'Please sign in to book with points.': 'Bitte melden Sie sich an, um mit Punkten zu buchen.',
  "You don't have enough points for this stay.": 'Ihre Punkte reichen für diesen Aufenthalt nicht.',
  'A stay cannot be changed to a rate that is paid with points.':
    'Ein Aufenthalt kann nicht auf einen Preis in Punkten geändert werden.',
  'Please fill in your name and the dates of your stay.': 'Bitte geben Sie Ihren Namen und die Reisedaten an.',
  'This request contradicts itself.': 'Diese Anfrage widerspricht sich.',
  'This reservation cannot be changed.': 'Diese Reservierung kann nicht geändert werden.',
  'This reservation cannot be canceled.': 'Diese Reservierung kann nicht storniert werden.',
};

/** Hotels' pages and reviews keep each text beside its translation. */
const pageWords = [storyWords, diningWords, spaceWords, newsWords, ruleWords, filmWords, reviewWords].flat();

/**
 * Each hotel adds three pairs, and hotels of the same country repeat its name, which does no harm
 * because equal keys collapse into one. The key is the English name alone, while the country code
 * only helps to choose the German one. If two places share an English name, the last pair written
 * wins: within one hotel that is the town over the region, and between hotels the later one in the
 * list.
 */
const places = Object.fromEntries(
  hotels.flatMap(({ town, regionName, countryName, countryCode }) => [
    [regionName, nameRegionInGerman(countryCode, regionName)],
    [countryName, nameCountryInGerman(countryCode)],
    [town, nameTownInGerman(countryCode, town)],
  ]),
);

/**
 * Later spreads replace earlier ones with the same key. Places come first, so a fixed phrase wins
 * over a town or region that is spelled alike; amenities, awards and accessible features come last
 * and win over `roomFeatures`. The order also decides between patterns, because the first that
 * matches is used. Gaps are filled from left to right, so a German text has to keep the order of
 * the English one: in `{} bonus: {}` the first value goes before `-Bonus` and the second after the
 * colon. A gap too many in the German text would be left empty.
 */
export const phrases: Readonly<Record<string, string>> = {
  ...places,
  ...rooms,
  ...roomFeatures,
  ...rates,
  ...conditions,
  ...charges,
  ...pictures,
  ...labels,
  ...Object.fromEntries(pageWords),
  ...badges,
  ...statement,
  ...refusals,
  ...Object.fromEntries(amenities.map(({ name, german }) => [name, german.name])),
  ...Object.fromEntries(awards.map(({ title, german }) => [title, german])),
  ...Object.fromEntries(accessibleFeatures.map(([, name, german]) => [name, german])),
};

import type { CardTextField, OfferCard } from '@/core/api/types/offers';
import type { Texts } from '../../samples/texts';

type Schema = NonNullable<CardTextField['schema']>;

/** A text over the card's picture. Without a `textLimit` the retailer can't change it. */
export interface Words {
  text: Texts;
  textLimit?: number | string;
  schema: Schema;
}

interface ShareCard {
  uid: string;
  title: string;
  type: 'REGULAR' | 'CUSTOM' | 'STATIC';
  picture: { motif: 'morning' | 'lamps' | 'basket' | 'card'; colour: string };
  text: Texts;
  daysLeft: number;
  storeColorInfo?: OfferCard['storeColorInfo'];
  words?: { headerOne: Words; headerTwo: Words; footer: Words };
}

/** The daily cards, newest first. */
export const shareCards: ShareCard[] = [
  {
    uid: 'good-morning',
    title: 'Good Morning',
    type: 'REGULAR',
    picture: { motif: 'morning', colour: 'f39c12' },
    daysLeft: 7,
    text: {
      en: 'Good morning! Fresh milk and bread are here.',
      hi: 'सुप्रभात! ताज़ा दूध और ब्रेड आ गया है।',
      mr: 'सुप्रभात! ताजे दूध आणि ब्रेड आले आहे.',
      gu: 'સુપ્રભાત! તાજું દૂધ અને બ્રેડ આવી ગયાં છે.',
      kn: 'ಶುಭೋದಯ! ತಾಜಾ ಹಾಲು ಮತ್ತು ಬ್ರೆಡ್ ಬಂದಿದೆ.',
      te: 'శుభోదయం! తాజా పాలు, బ్రెడ్ వచ్చాయి.',
    },
  },
  {
    uid: 'festival-wishes',
    title: 'Festival Wishes',
    type: 'CUSTOM',
    picture: { motif: 'lamps', colour: '6a1b4d' },
    daysLeft: 10,
    storeColorInfo: { logo: 'YELLOW', storeName: 'YELLOW', storeAddress: 'WHITE' },
    text: {
      en: 'Our family wishes yours a happy festival!',
      hi: 'हमारे परिवार की ओर से आपको त्योहार की शुभकामनाएं!',
      mr: 'आमच्या कुटुंबाकडून तुम्हाला सणाच्या शुभेच्छा!',
      gu: 'અમારા પરિવાર તરફથી તમને તહેવારની શુભેચ્છાઓ!',
      kn: 'ನಮ್ಮ ಕುಟುಂಬದಿಂದ ನಿಮಗೆ ಹಬ್ಬದ ಶುಭಾಶಯಗಳು!',
      te: 'మా కుటుంబం నుండి మీకు పండుగ శుభాకాంక్షలు!',
    },
    words: {
      headerOne: {
        text: {
          en: 'Happy Festival!',
          hi: 'शुभ त्योहार!',
          mr: 'सणाच्या शुभेच्छा!',
          gu: 'શુભ તહેવાર!',
          kn: 'ಹಬ್ಬದ ಶುಭಾಶಯ!',
          te: 'పండుగ శుభాకాంక్షలు!',
        },
        textLimit: 25,
        schema: { fontStyle: 'BOLD', fontType: 'SERIF', fontSize: 'XXL', color: 'YELLOW' },
      },
      headerTwo: {
        text: {
          en: 'Sweets and gifts are here',
          hi: 'मिठाई और गिफ़्ट आ गए हैं',
          mr: 'मिठाई आणि गिफ्ट आले आहेत',
          gu: 'મીઠાઈ અને ગિફ્ટ આવી ગયાં છે',
          kn: 'ಸಿಹಿ ಮತ್ತು ಗಿಫ್ಟ್ ಬಂದಿವೆ',
          te: 'స్వీట్లు, గిఫ్ట్‌లు వచ్చాయి',
        },
        textLimit: '35',
        schema: { fontStyle: 'ITALIC', fontSize: 'REG' },
      },
      footer: {
        text: {
          en: 'Order before 6 pm',
          hi: 'शाम 6 बजे से पहले ऑर्डर करें',
          mr: 'संध्याकाळी 6 च्या आधी ऑर्डर करा',
          gu: 'સાંજે 6 પહેલાં ઓર્ડર કરો',
          kn: 'ಸಂಜೆ 6ರ ಮೊದಲು ಆರ್ಡರ್ ಮಾಡಿ',
          te: 'సాయంత్రం 6 లోపు ఆర్డర్ చేయండి',
        },
        textLimit: 40,
        schema: { fontStyle: 'UNDERLINE', fontSize: 'MD', color: 'BLACK' },
      },
    },
  },
  {
    uid: 'weekend-offer',
    title: 'Weekend Offer',
    type: 'REGULAR',
    picture: { motif: 'basket', colour: '1f8a70' },
    daysLeft: 5,
    storeColorInfo: { logo: 'BLUE', storeName: 'BLUE', storeAddress: 'PINK' },
    text: {
      en: 'This weekend: free delivery on every order!',
      hi: 'इस वीकेंड हर ऑर्डर पर फ्री डिलीवरी!',
      mr: 'या वीकेंडला प्रत्येक ऑर्डरवर फ्री डिलिव्हरी!',
      gu: 'આ વીકેન્ડે દરેક ઓર્ડર પર ફ્રી ડિલિવરી!',
      kn: 'ಈ ವೀಕೆಂಡ್ ಪ್ರತಿ ಆರ್ಡರ್‌ಗೂ ಉಚಿತ ಡೆಲಿವರಿ!',
      te: 'ఈ వీకెండ్ ప్రతి ఆర్డర్‌కు ఉచిత డెలివరీ!',
    },
  },
  {
    uid: 'price-of-the-day',
    title: 'Price of the Day',
    type: 'CUSTOM',
    picture: { motif: 'basket', colour: '2d6a8e' },
    daysLeft: 3,
    storeColorInfo: { logo: 'BLUE_DARK', storeName: 'BLUE_DARK', storeAddress: 'BLUE_DARK' },
    text: {
      en: 'Only today at this price!',
      hi: 'यह दाम सिर्फ़ आज के लिए!',
      mr: 'ही किंमत फक्त आजसाठी!',
      gu: 'આ ભાવ ફક્ત આજે!',
      kn: 'ಈ ಬೆಲೆ ಇವತ್ತು ಮಾತ್ರ!',
      te: 'ఈ ధర ఈరోజు మాత్రమే!',
    },
    words: {
      headerOne: {
        text: {
          en: 'Only today',
          hi: 'सिर्फ़ आज',
          mr: 'फक्त आज',
          gu: 'ફક્ત આજે',
          kn: 'ಇವತ್ತು ಮಾತ್ರ',
          te: 'ఈరోజు మాత్రమే',
        },
        schema: { fontStyle: 'PLAIN', fontSize: 'LG', color: 'BLUE_DARK' },
      },
      headerTwo: {
        text: {
          en: 'Tomatoes ₹20 a kilo',
          hi: 'टमाटर ₹20 किलो',
          mr: 'टोमॅटो ₹20 किलो',
          gu: 'ટામેટાં ₹20 કિલો',
          kn: 'ಟೊಮೆಟೊ ಕಿಲೋಗೆ ₹20',
          te: 'టమాటాలు కిలో ₹20',
        },
        textLimit: 30,
        schema: { fontStyle: 'BOLD', fontSize: 'XXL', color: 'RED' },
      },
      footer: {
        text: {
          en: 'While stocks last',
          hi: 'स्टॉक रहने तक',
          mr: 'स्टॉक असेपर्यंत',
          gu: 'સ્ટોક હોય ત્યાં સુધી',
          kn: 'ಸ್ಟಾಕ್ ಇರುವವರೆಗೆ',
          te: 'స్టాక్ ఉన్నంత వరకు',
        },
        schema: { fontSize: 'SM', color: 'BLACK' },
      },
    },
  },
  {
    uid: 'order-from-home',
    title: 'Order from Home',
    type: 'STATIC',
    picture: { motif: 'card', colour: '2b2ba0' },
    daysLeft: 30,
    text: {
      en: 'Stay at home, we bring it to your door.',
      hi: 'घर बैठे मंगाएं, हम दरवाज़े तक पहुंचाएंगे।',
      mr: 'घरी बसून मागवा, आम्ही दारापर्यंत आणू.',
      gu: 'ઘરે બેઠાં મંગાવો, અમે ઘર સુધી પહોંચાડીશું.',
      kn: 'ಮನೆಯಿಂದಲೇ ಆರ್ಡರ್ ಮಾಡಿ, ನಾವು ಬಾಗಿಲಿಗೆ ತರುತ್ತೇವೆ.',
      te: 'ఇంటి నుండే ఆర్డర్ చేయండి, మేము తెచ్చి ఇస్తాం.',
    },
  },
  {
    uid: 'last-weeks-sale',
    title: "Last Week's Sale",
    type: 'REGULAR',
    picture: { motif: 'card', colour: 'b8238e' },
    daysLeft: -1,
    text: {
      en: 'Sale until Sunday!',
      hi: 'रविवार तक सेल!',
      mr: 'रविवारपर्यंत सेल!',
      gu: 'રવિવાર સુધી સેલ!',
      kn: 'ಭಾನುವಾರದವರೆಗೆ ಸೇಲ್!',
      te: 'ఆదివారం వరకు సేల్!',
    },
  },
];

import type { LanguageCode } from '@/core/texts';

/** The text in English, Hindi, Marathi, Gujarati, Kannada and Telugu, separated by "|". */
type Words = string;

const LANGUAGES: LanguageCode[] = ['en', 'hi', 'mr', 'gu', 'kn', 'te'];

export const inLanguage = (words: Words, language = 'en') =>
  words.split('|')[Math.max(0, LANGUAGES.indexOf(language as LanguageCode))] ?? '';

export const TAGS = {
  orders: 'Orders|ऑर्डर|ऑर्डर|ઓર્ડર|ಆರ್ಡರ್‌ಗಳು|ఆర్డర్లు',
  products: 'Products|प्रोडक्ट|उत्पादने|પ્રોડક્ટ|ಉತ್ಪನ್ನಗಳು|ఉత్పత్తులు',
  customers: 'Customers|ग्राहक|ग्राहक|ગ્રાહકો|ಗ್ರಾಹಕರು|కస్టమర్లు',
  money: 'Money|पैसे|पैसे|પૈસા|ಹಣ|డబ్బు',
};

type Row = [
  kind: 'video' | 'picture' | 'text',
  tag: keyof typeof TAGS,
  motif: string,
  link: string,
  heading: Words,
];

/** `link` is the app page that a post opens. */
const SECTIONS: [sectionKey: string, heading: Words, posts: Row[]][] = [
  [
    'How to use',
    'How to use|कैसे इस्तेमाल करें|कसे वापरावे|કેવી રીતે વાપરવું|ಹೇಗೆ ಬಳಸುವುದು|ఎలా వాడాలి',
    [
      [
        'video',
        'orders',
        'phone',
        'orders',
        'Accept your first order|पहला ऑर्डर स्वीकार करें|पहिली ऑर्डर स्वीकारा|પહેલો ઓર્ડર સ્વીકારો|ಮೊದಲ ಆರ್ಡರ್ ಸ್ವೀಕರಿಸಿ|మొదటి ఆర్డర్‌ను అంగీకరించండి',
      ],
      [
        'video',
        'products',
        'sack',
        'products/smart-catalog',
        'Add products in one minute|एक मिनट में प्रोडक्ट जोड़ें|एका मिनिटात उत्पादने जोडा|એક મિનિટમાં પ્રોડક્ટ ઉમેરો|ಒಂದು ನಿಮಿಷದಲ್ಲಿ ಉತ್ಪನ್ನ ಸೇರಿಸಿ|ఒక నిమిషంలో ఉత్పత్తులు జోడించండి',
      ],
      [
        'video',
        'customers',
        'gift',
        'products/offers',
        'Make an offer|ऑफ़र बनाएं|ऑफर तयार करा|ઑફર બનાવો|ಆಫರ್ ರಚಿಸಿ|ఆఫర్ సృష్టించండి',
      ],
      [
        'video',
        'money',
        'coins',
        'bank-details',
        'Add your bank account|बैंक खाता जोड़ें|बँक खाते जोडा|બેંક ખાતું ઉમેરો|ಬ್ಯಾಂಕ್ ಖಾತೆ ಸೇರಿಸಿ|బ్యాంక్ ఖాతాను జోడించండి',
      ],
      ['video', 'orders', 'bag', '', 'Change an order|ऑर्डर बदलें|ऑर्डर बदला|ઓર્ડર બદલો|ಆರ್ಡರ್ ಬದಲಿಸಿ|ఆర్డర్‌ను మార్చండి'],
      [
        'video',
        'orders',
        'rider',
        '',
        'Hand an order to the rider|राइडर को ऑर्डर सौंपें|रायडरला ऑर्डर द्या|રાઇડરને ઓર્ડર સોંપો|ರೈಡರ್‌ಗೆ ಆರ್ಡರ್ ನೀಡಿ|రైడర్‌కు ఆర్డర్ ఇవ్వండి',
      ],
      ['video', 'products', 'bottle', '', 'Change a price|दाम बदलें|किंमत बदला|ભાવ બદલો|ಬೆಲೆ ಬದಲಿಸಿ|ధర మార్చండి'],
      [
        'video',
        'products',
        'eggs',
        '',
        'Mark what is out of stock|खत्म सामान को मार्क करें|संपलेला माल नोंदवा|ખૂટેલો માલ નોંધો|ಮುಗಿದ ಸರಕನ್ನು ಗುರುತಿಸಿ|అయిపోయిన సరుకును గుర్తించండి',
      ],
      [
        'video',
        'products',
        'mango',
        'products/add',
        'Sell a product of your own|अपना प्रोडक्ट बेचें|स्वतःचे उत्पादन विका|તમારી પોતાની પ્રોડક્ટ વેચો|ನಿಮ್ಮದೇ ಉತ್ಪನ್ನ ಮಾರಿ|మీ సొంత ఉత్పత్తిని అమ్మండి',
      ],
      [
        'video',
        'customers',
        'person',
        'import-customers',
        'Bring your customers along|अपने ग्राहकों को जोड़ें|तुमचे ग्राहक जोडा|તમારા ગ્રાહકોને જોડો|ನಿಮ್ಮ ಗ್ರಾಹಕರನ್ನು ಸೇರಿಸಿ|మీ కస్టమర్లను చేర్చండి',
      ],
      [
        'video',
        'customers',
        'phone',
        '',
        'Send a free SMS|मुफ़्त SMS भेजें|मोफत SMS पाठवा|મફત SMS મોકલો|ಉಚಿತ SMS ಕಳುಹಿಸಿ|ఉచిత SMS పంపండి',
      ],
      [
        'video',
        'orders',
        'rider',
        'delivery-settings',
        'Set how far you deliver|डिलीवरी की दूरी तय करें|डिलिव्हरीचे अंतर ठरवा|ડિલિવરીનું અંતર નક્કી કરો|ಡೆಲಿವರಿ ದೂರ ನಿಗದಿಪಡಿಸಿ|డెలివరీ దూరం నిర్ణయించండి',
      ],
      [
        'video',
        'money',
        'coins',
        'settlements',
        'See when your money comes|देखें पैसा कब आएगा|पैसे कधी येणार ते पहा|પૈસા ક્યારે આવશે તે જુઓ|ಹಣ ಯಾವಾಗ ಬರುತ್ತದೆ ನೋಡಿ|డబ్బు ఎప్పుడు వస్తుందో చూడండి',
      ],
      [
        'video',
        'orders',
        'shop',
        '',
        'Close your shop for a day|एक दिन दुकान बंद रखें|एक दिवस दुकान बंद ठेवा|એક દિવસ દુકાન બંધ રાખો|ಒಂದು ದಿನ ಅಂಗಡಿ ಮುಚ್ಚಿ|ఒక రోజు దుకాణం మూసివేయండి',
      ],
    ],
  ],
  [
    'TOP_VIDEOS',
    'Top videos|टॉप वीडियो|टॉप व्हिडिओ|ટોપ વીડિયો|ಟಾಪ್ ವೀಡಿಯೊಗಳು|టాప్ వీడియోలు',
    [
      [
        'video',
        'customers',
        'bag',
        'promote-shop',
        'Five ways to more orders|ज़्यादा ऑर्डर के पाँच तरीके|जास्त ऑर्डरसाठी पाच मार्ग|વધુ ઓર્ડરની પાંચ રીતો|ಹೆಚ್ಚು ಆರ್ಡರ್‌ಗೆ ಐದು ದಾರಿ|ఎక్కువ ఆర్డర్లకు ఐదు మార్గాలు',
      ],
      [
        'video',
        'products',
        'grapes',
        '',
        'Pictures that sell|बिक्री बढ़ाने वाली फ़ोटो|विक्री वाढवणारे फोटो|વેચાણ વધારતા ફોટા|ಮಾರಾಟ ಹೆಚ್ಚಿಸುವ ಚಿತ್ರಗಳು|అమ్మకాలు పెంచే ఫోటోలు',
      ],
    ],
  ],
  [
    'NEWS_ON_KIRANA',
    'News for kirana shops|किराना समाचार|किराणा बातम्या|કરિયાણા સમાચાર|ಕಿರಾಣಿ ಸುದ್ದಿ|కిరాణా వార్తలు',
    [
      [
        'picture',
        'products',
        'lamps',
        'products/smart-catalog',
        'Festival season: what sells|त्योहारों में क्या बिकता है|सणासुदीत काय विकले जाते|તહેવારોમાં શું વેચાય છે|ಹಬ್ಬದಲ್ಲಿ ಏನು ಮಾರಾಟವಾಗುತ್ತದೆ|పండుగల్లో ఏవి అమ్ముడవుతాయి',
      ],
      [
        'picture',
        'products',
        'tin',
        '',
        'Never sell above the MRP|MRP से ऊपर न बेचें|MRP पेक्षा जास्त किमतीत विकू नका|MRP થી ઉપર ન વેચો|MRP ಗಿಂತ ಹೆಚ್ಚಿಗೆ ಮಾರಬೇಡಿ|MRP కంటే ఎక్కువకు అమ్మకండి',
      ],
      [
        'text',
        'money',
        '',
        'settlements',
        'Banks are closed on holidays|छुट्टियों में बैंक बंद रहते हैं|सुट्टीच्या दिवशी बँका बंद असतात|રજાઓમાં બેંકો બંધ રહે છે|ರಜೆಯಂದು ಬ್ಯಾಂಕ್ ಮುಚ್ಚಿರುತ್ತದೆ|సెలవుల్లో బ్యాంకులు మూసి ఉంటాయి',
      ],
    ],
  ],
  [
    'WHAT_OTHER_RETAILERS_SAY',
    'What other retailers say|दूसरे दुकानदार क्या कहते हैं|इतर दुकानदार काय म्हणतात|બીજા દુકાનદારો શું કહે છે|ಇತರ ವ್ಯಾಪಾರಿಗಳ ಮಾತು|ఇతర వ్యాపారుల మాట',
    [
      [
        'video',
        'customers',
        'person',
        '',
        'Meena doubled her sales|मीना की बिक्री दोगुनी हुई|मीनाची विक्री दुप्पट झाली|મીનાનું વેચાણ બમણું થયું|ಮೀನಾ ಅವರ ಮಾರಾಟ ದುಪ್ಪಟ್ಟಾಯಿತು|మీనా అమ్మకాలు రెట్టింపయ్యాయి',
      ],
      [
        'video',
        'orders',
        'rider',
        '',
        'Imran delivers in 20 minutes|इमरान की 20 मिनट में डिलीवरी|इम्रानची 20 मिनिटांत डिलिव्हरी|ઇમરાનની 20 મિનિટમાં ડિલિવરી|ಇಮ್ರಾನ್ ಅವರ 20 ನಿಮಿಷದ ಡೆಲಿವರಿ|ఇమ్రాన్ 20 నిమిషాల డెలివరీ',
      ],
    ],
  ],
  [
    'NEW_FEATURES',
    'New in the app|ऐप में नया|ॲपमध्ये नवीन|ઍપમાં નવું|ಆ್ಯಪ್‌ನಲ್ಲಿ ಹೊಸದು|యాప్‌లో కొత్తవి',
    [
      [
        'video',
        'money',
        'coins',
        '',
        'Earn coins for every order|हर ऑर्डर पर सिक्के कमाएं|प्रत्येक ऑर्डरवर नाणी मिळवा|દરેક ઓર્ડર પર સિક્કા મેળવો|ಪ್ರತಿ ಆರ್ಡರ್‌ಗೆ ನಾಣ್ಯ ಗಳಿಸಿ|ప్రతి ఆర్డర్‌కు నాణేలు పొందండి',
      ],
      [
        'picture',
        'customers',
        'shop',
        'share-card',
        'Share your shop link|दुकान का लिंक शेयर करें|दुकानाची लिंक शेअर करा|દુકાનની લિંક શેર કરો|ಅಂಗಡಿಯ ಲಿಂಕ್ ಹಂಚಿಕೊಳ್ಳಿ|దుకాణం లింక్ షేర్ చేయండి',
      ],
    ],
  ],
];

export const TRY_IT: Words = 'Try it now|अभी आज़माएं|आता करून पहा|હમણાં અજમાવો|ಈಗಲೇ ಪ್ರಯತ್ನಿಸಿ|ఇప్పుడే ప్రయత్నించండి';

const COLOURS = ['b8238e', '2b2ba0', '1f8a70', 'e0701a', '4c7a34'];

export const sampleSections = SECTIONS.map(([sectionKey, heading]) => ({ sectionKey, heading }));

/** Ids count from 1 through all sections. */
export const samplePosts = SECTIONS.flatMap(([sectionKey, sectionHeading, rows]) =>
  rows.map(([kind, tag, motif, link, heading], place) => ({
    sectionKey,
    sectionHeading,
    kind,
    tag,
    motif,
    link,
    heading,
    isNew: place === 0,
  })),
).map((post, index) => ({
  ...post,
  id: index + 1,
  videoId: `post-${index + 1}`,
  colour: COLOURS[index % COLOURS.length] ?? '',
}));

export type SamplePost = (typeof samplePosts)[number];

import type { Texts } from '../../samples/texts';

/** The templates of free SMS. A tag may hold HTML entities, as the real marketplace's tags do. */
export const freeSms: { tag?: string; text: Texts }[] = [
  {
    tag: 'New &amp; popular',
    text: {
      en: 'Namaste! You can now order from our shop on your phone. Everything comes to your door, fresh and on time.',
      hi: 'नमस्ते! अब आप फ़ोन से हमारी दुकान से ऑर्डर कर सकते हैं। सब कुछ ताज़ा और समय पर आपके घर पहुंचेगा।',
      mr: 'नमस्कार! आता तुम्ही फोनवरून आमच्या दुकानातून ऑर्डर करू शकता. सगळे ताजे आणि वेळेवर घरी येईल.',
      gu: 'નમસ્તે! હવે તમે ફોનથી અમારી દુકાનમાંથી ઓર્ડર કરી શકો છો. બધું તાજું અને સમયસર ઘરે આવશે.',
      kn: 'ನಮಸ್ತೆ! ಈಗ ಫೋನ್‌ನಿಂದಲೇ ನಮ್ಮ ಅಂಗಡಿಯಲ್ಲಿ ಆರ್ಡರ್ ಮಾಡಿ. ಎಲ್ಲವೂ ತಾಜಾ, ಸಮಯಕ್ಕೆ ಸರಿಯಾಗಿ ಮನೆಗೆ ಬರುತ್ತದೆ.',
      te: 'నమస్తే! ఇప్పుడు ఫోన్ నుంచే మా షాప్‌లో ఆర్డర్ చేయండి. అన్నీ తాజాగా, సమయానికి మీ ఇంటికి వస్తాయి.',
    },
  },
  {
    tag: 'Offer',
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
    text: {
      en: 'We miss you! Fresh fruit and vegetables have just come in. Order today.',
      hi: 'आपकी याद आ रही है! ताज़े फल और सब्ज़ियां अभी आई हैं। आज ही ऑर्डर करें।',
      mr: 'तुमची आठवण येते! ताजी फळे आणि भाज्या आत्ताच आल्या आहेत. आजच ऑर्डर करा.',
      gu: 'તમારી યાદ આવે છે! તાજાં ફળ અને શાકભાજી હમણાં જ આવ્યાં છે. આજે જ ઓર્ડર કરો.',
      kn: 'ನಿಮ್ಮ ನೆನಪಾಗುತ್ತಿದೆ! ತಾಜಾ ಹಣ್ಣು, ತರಕಾರಿ ಈಗಷ್ಟೇ ಬಂದಿವೆ. ಇಂದೇ ಆರ್ಡರ್ ಮಾಡಿ.',
      te: 'మీరు గుర్తొస్తున్నారు! తాజా పండ్లు, కూరగాయలు ఇప్పుడే వచ్చాయి. ఈరోజే ఆర్డర్ చేయండి.',
    },
  },
];

export const remoteSettings = {
  free_sms_meta: {
    freeSmsStrNew: {
      en: '100 Free SMS',
      hi: '100 फ्री SMS',
      mr: '100 फ्री SMS',
      gu: '100 ફ્રી SMS',
      kn: '100 ಉಚಿತ SMS',
      te: '100 ఉచిత SMS',
    },
    freeSmsInfoStr: {
      en: '100 SMS will be reset every day',
      hi: 'हर दिन 100 नए SMS मिलेंगे',
      mr: 'दररोज 100 नवीन SMS मिळतील',
      gu: 'દરરોજ 100 નવા SMS મળશે',
      kn: 'ಪ್ರತಿದಿನ 100 ಹೊಸ SMS ಸಿಗುತ್ತವೆ',
      te: 'ప్రతిరోజూ 100 కొత్త SMSలు వస్తాయి',
    },
  },
};

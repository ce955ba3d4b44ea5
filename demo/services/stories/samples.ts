import type { Texts } from '../../samples/texts';

export const stories: {
  id: number;
  story_type: string;
  title: string;
  colour: string;
  description: Texts;
}[] = [
  {
    id: 7,
    story_type: 'SHARE_SHOP_LINK',
    title: 'Share your shop link',
    colour: '2b2ba0',
    description: {
      en: 'Send your shop link to ten customers today',
      hi: 'आज दस ग्राहकों को दुकान का लिंक भेजें',
      mr: 'आज दहा ग्राहकांना दुकानाची लिंक पाठवा',
      gu: 'આજે દસ ગ્રાહકોને દુકાનની લિંક મોકલો',
      kn: 'ಇಂದು ಹತ್ತು ಗ್ರಾಹಕರಿಗೆ ಅಂಗಡಿ ಲಿಂಕ್ ಕಳುಹಿಸಿ',
      te: 'ఈరోజు పది మంది కస్టమర్లకు షాప్ లింక్ పంపండి',
    },
  },
  {
    id: 8,
    story_type: 'CREATE_OFFER',
    title: 'Create an offer',
    colour: 'd35400',
    description: {
      en: 'Shops with an offer get twice the orders',
      hi: 'ऑफ़र वाली दुकानों को दोगुने ऑर्डर मिलते हैं',
      mr: 'ऑफर असलेल्या दुकानांना दुप्पट ऑर्डर मिळतात',
      gu: 'ઓફરવાળી દુકાનોને બમણા ઓર્ડર મળે છે',
      kn: 'ಆಫರ್ ಇರುವ ಅಂಗಡಿಗಳಿಗೆ ಎರಡು ಪಟ್ಟು ಆರ್ಡರ್',
      te: 'ఆఫర్ ఉన్న షాపులకు రెట్టింపు ఆర్డర్లు',
    },
  },
];

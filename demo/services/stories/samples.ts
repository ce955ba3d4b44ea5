import type { Story, StoryType } from '@/core/api/types/home';
import type { Texts } from '../../samples/texts';

export interface SampleStory extends Story {
  id: number;
  story_type: StoryType;
  picture: { motif: 'shop' | 'gift' | 'note' | 'morning' | 'lamps' | 'basket'; colour: string };
  /** The text on the picture, in the panel and in the message. */
  words: Texts;
}

const videoLink = (id: string) => `https://video.example/watch?v=${id}&feature=story`;

/** One story of each type. */
export const sampleStories: SampleStory[] = [
  {
    id: 7,
    story_type: 'SHARE_SHOP_LINK',
    title: 'Share your shop link',
    picture: { motif: 'shop', colour: '2b2ba0' },
    words: {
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
    picture: { motif: 'gift', colour: 'd35400' },
    words: {
      en: 'Shops with an offer get twice the orders',
      hi: 'ऑफ़र वाली दुकानों को दोगुने ऑर्डर मिलते हैं',
      mr: 'ऑफर असलेल्या दुकानांना दुप्पट ऑर्डर मिळतात',
      gu: 'ઓફરવાળી દુકાનોને બમણા ઓર્ડર મળે છે',
      kn: 'ಆಫರ್ ಇರುವ ಅಂಗಡಿಗಳಿಗೆ ಎರಡು ಪಟ್ಟು ಆರ್ಡರ್',
      te: 'ఆఫర్ ఉన్న షాపులకు రెట్టింపు ఆర్డర్లు',
    },
  },
  {
    id: 9,
    story_type: 'SHARE_OFFER',
    title: 'Share your offers',
    picture: { motif: 'gift', colour: '7b4ba0' },
    words: {
      en: 'Tell your customers about your offers',
      hi: 'ग्राहकों को अपने ऑफ़र बताएँ',
      mr: 'ग्राहकांना तुमच्या ऑफर सांगा',
      gu: 'ગ્રાહકોને તમારી ઓફર જણાવો',
      kn: 'ಗ್ರಾಹಕರಿಗೆ ನಿಮ್ಮ ಆಫರ್ ತಿಳಿಸಿ',
      te: 'కస్టమర్లకు మీ ఆఫర్లు చెప్పండి',
    },
  },
  {
    id: 10,
    story_type: 'VIDEO',
    title: 'Your first ten orders',
    video_url: videoLink('post-1'),
    picture: { motif: 'shop', colour: '1f8a70' },
    words: {
      en: 'How to get your first ten orders',
      hi: 'पहले दस ऑर्डर कैसे पाएँ',
      mr: 'पहिल्या दहा ऑर्डर कशा मिळवाव्यात',
      gu: 'પહેલા દસ ઓર્ડર કેવી રીતે મેળવવા',
      kn: 'ಮೊದಲ ಹತ್ತು ಆರ್ಡರ್ ಪಡೆಯುವುದು ಹೇಗೆ',
      te: 'మొదటి పది ఆర్డర్లు ఎలా పొందాలి',
    },
  },
  {
    id: 11,
    story_type: 'SHARE_LINK',
    title: 'Promote your shop',
    picture: { motif: 'shop', colour: 'c0392b' },
    words: {
      en: 'Let your whole street know that you are online',
      hi: 'पूरे मोहल्ले को बताएँ कि आप ऑनलाइन हैं',
      mr: 'तुम्ही ऑनलाइन आहात हे सर्वांना सांगा',
      gu: 'સૌને જણાવો કે તમે ઓનલાઇન છો',
      kn: 'ನೀವು ಆನ್‌ಲೈನ್ ಇರುವುದನ್ನು ಎಲ್ಲರಿಗೂ ತಿಳಿಸಿ',
      te: 'మీరు ఆన్‌లైన్‌లో ఉన్నారని అందరికీ చెప్పండి',
    },
  },
  {
    id: 12,
    story_type: 'KNOW_MORE',
    title: 'Learn from other shops',
    deeplink: 'dravik-partner://knowledge-center',
    picture: { motif: 'note', colour: '2471a3' },
    words: {
      en: 'Tips from shops that sell the most',
      hi: 'सबसे ज़्यादा बेचने वाली दुकानों के सुझाव',
      mr: 'सर्वाधिक विक्री करणाऱ्या दुकानांच्या टिप्स',
      gu: 'સૌથી વધુ વેચતી દુકાનોની ટિપ્સ',
      kn: 'ಹೆಚ್ಚು ಮಾರುವ ಅಂಗಡಿಗಳ ಸಲಹೆಗಳು',
      te: 'ఎక్కువ అమ్మే షాపుల చిట్కాలు',
    },
  },
  {
    id: 13,
    story_type: 'SHARE_SWC',
    title: 'Good morning',
    picture: { motif: 'morning', colour: 'b9570f' },
    words: {
      en: 'Good morning! Fresh milk and bread are here. Order before nine, and we bring them to your door in time for breakfast.',
      hi: 'सुप्रभात! ताज़ा दूध और ब्रेड आ गया है। नौ बजे से पहले ऑर्डर करें, हम नाश्ते से पहले आपके घर पहुँचा देंगे।',
      mr: 'सुप्रभात! ताजे दूध आणि ब्रेड आले आहे. नऊच्या आधी ऑर्डर करा, आम्ही नाश्त्यापूर्वी तुमच्या घरी पोहोचवू.',
      gu: 'સુપ્રભાત! તાજું દૂધ અને બ્રેડ આવી ગયાં છે. નવ વાગ્યા પહેલાં ઓર્ડર કરો, અમે નાસ્તા પહેલાં ઘરે પહોંચાડીશું.',
      kn: 'ಶುಭೋದಯ! ತಾಜಾ ಹಾಲು ಮತ್ತು ಬ್ರೆಡ್ ಬಂದಿದೆ. ಒಂಬತ್ತರ ಒಳಗೆ ಆರ್ಡರ್ ಮಾಡಿ, ತಿಂಡಿಗೆ ಮುನ್ನ ಮನೆಗೆ ತಲುಪಿಸುತ್ತೇವೆ.',
      te: 'శుభోదయం! తాజా పాలు, బ్రెడ్ వచ్చాయి. తొమ్మిదిలోపు ఆర్డర్ చేయండి, టిఫిన్ సమయానికి ఇంటికి తెచ్చిస్తాం.',
    },
  },
  {
    id: 14,
    story_type: 'SHARE_SWC_CUSTOM_CARD',
    title: 'Festival greetings',
    picture: { motif: 'lamps', colour: '6a1b4d' },
    words: {
      en: 'Greet your customers in your own words',
      hi: 'ग्राहकों को अपने शब्दों में बधाई दें',
      mr: 'ग्राहकांना तुमच्या शब्दांत शुभेच्छा द्या',
      gu: 'ગ્રાહકોને તમારા શબ્દોમાં શુભેચ્છા આપો',
      kn: 'ನಿಮ್ಮದೇ ಮಾತಿನಲ್ಲಿ ಗ್ರಾಹಕರಿಗೆ ಶುಭ ಕೋರಿ',
      te: 'మీ మాటల్లో కస్టమర్లకు శుభాకాంక్షలు చెప్పండి',
    },
  },
  {
    id: 15,
    story_type: 'SHARE_CATEGORY',
    title: 'New category',
    heading: 'dairy-bread',
    picture: { motif: 'basket', colour: '2f7d4f' },
    words: {
      en: 'Dairy & Bread',
      hi: 'डेयरी और ब्रेड',
      mr: 'डेअरी आणि ब्रेड',
      gu: 'ડેરી અને બ્રેડ',
      kn: 'ಡೈರಿ ಮತ್ತು ಬ್ರೆಡ್',
      te: 'డైరీ మరియు బ్రెడ్',
    },
  },
  {
    id: 16,
    story_type: 'SHARE_FEEDS',
    title: 'Pack orders faster',
    heading: 'Pack orders faster',
    video_url: videoLink('post-2'),
    picture: { motif: 'basket', colour: '2b2ba0' },
    words: {
      en: 'Pack an order in five minutes',
      hi: 'पाँच मिनट में ऑर्डर पैक करें',
      mr: 'पाच मिनिटांत ऑर्डर पॅक करा',
      gu: 'પાંચ મિનિટમાં ઓર્ડર પેક કરો',
      kn: 'ಐದು ನಿಮಿಷದಲ್ಲಿ ಆರ್ಡರ್ ಪ್ಯಾಕ್ ಮಾಡಿ',
      te: 'ఐదు నిమిషాల్లో ఆర్డర్ ప్యాక్ చేయండి',
    },
  },
  {
    id: 17,
    story_type: 'SHARE_SFO_OFFER',
    title: 'New combo offer',
    heading: 'EXCLUSIVE COMBO OFFER',
    picture: { motif: 'gift', colour: 'ad1457' },
    words: {
      en: 'Buy 2 packs of tea, get 1 free',
      hi: 'चाय के 2 पैकेट पर 1 मुफ़्त',
      mr: 'चहाच्या 2 पाकिटांवर 1 मोफत',
      gu: 'ચાના 2 પેકેટ પર 1 મફત',
      kn: '2 ಪ್ಯಾಕ್ ಚಹಾಕ್ಕೆ 1 ಉಚಿತ',
      te: '2 టీ ప్యాకెట్లకు 1 ఉచితం',
    },
  },
];

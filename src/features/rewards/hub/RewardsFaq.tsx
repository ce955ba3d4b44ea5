import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { demoVideos } from '@/core/constants/demoVideos';
import { launchFAQs } from '@/core/services/supportChat';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { ChatIcon } from '@/ui/drawings/ChatIcon';
import { HelpVideoTile } from '@/ui/HelpVideoTile';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { FaqAccordion } from './FaqAccordion';

/** The questions, each with the id of the video that answers it. */
const faqData = [
  { id: 1, qus: 'How can i earn coins?', ans: demoVideos.wallet.earnCoins.en },
  { id: 2, qus: 'How can i use these coins?', ans: demoVideos.wallet.useCoins.en },
  { id: 3, qus: 'Can i redeem my coin for cash?', ans: demoVideos.wallet.coinsForCash.en },
];

/** Frequent questions about coins, and the contact to the support team. */
export function RewardsFaq() {
  const text = useText();
  const shopName = useMain((main) => main.profile?.displayName);
  const [openRow, setOpenRow] = useState<(typeof faqData)[number] | undefined>(faqData[0]);
  return (
    <>
      {faqData.map((row) => (
        <FaqAccordion
          key={row.id}
          accordionData={row}
          selectedAccordion={openRow}
          onSelectAccordion={setOpenRow}
          question={<AppText weight="BOLD">{row.qus}</AppText>}
          answer={<HelpVideoTile videoId={row.ans ?? null} heading={row.qus} style={styles.video} />}
        />
      ))}
      <Button
        color="BLUE"
        label={text('GET_SUPPORT')}
        Icon={ChatIcon}
        style={styles.support}
        onPress={() => launchFAQs(shopName)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  video: { width: '100%', height: 200, overflow: 'hidden', borderRadius: 8 },
  support: { marginTop: SPACERS[4] },
});

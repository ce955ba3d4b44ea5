import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Config } from '@/core/config';
import { demoVideos } from '@/core/constants/demoVideos';
import { Kirovo } from '@/core/constants/Kirovo';
import { openUrl } from '@/core/helpers/openUrl';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { CallIcon } from '@/ui/drawings/CallIcon';
import { DownloadIcon } from '@/ui/drawings/DownloadIcon';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { MailIcon } from '../drawings/MailIcon';
import { SheetUploadIllustration } from '../drawings/SheetUploadIllustration';
import { UploadGuidePicture } from '../drawings/UploadGuidePicture';
import { VideoBox } from '../header/VideoBox';
import { downloadFile } from './downloadFile';
import { type UploadStep, useCatalogueUpload } from './useCatalogueUpload';

const TITLE = 'Upload Your Catalogue';
const SAMPLE_SHEET_URL = `${Config.FILES_URL}/sample_file.csv`;

/**
 * Lets the retailer upload the whole product list as one file. The parent renders it in a scroll view, and may hide it
 * meanwhile.
 */
export function CatalogueBulkUpload({ isShown = true }: { isShown?: boolean }) {
  const navigator = useNavigator();
  const text = useText();
  const phoneNumber = useMain((main) => main.profile?.phoneNumber);
  const { step, upload, track } = useCatalogueUpload(isShown);
  const { runAlone } = useOneAtATime<'download'>();

  function openGuide() {
    navigator.navigate('YoutubeHelp', { videoId: demoVideos.catalogue.upload.en, heading: TITLE });
  }

  function downloadSample() {
    track(buttonNames.DOWNLOAD_SAMPLE_FILE);
    void runAlone('download', () => downloadFile(SAMPLE_SHEET_URL));
  }

  function mail() {
    track(buttonNames.SEND_MAIL);
    void openUrl(`mailto:${Config.CATALOGUE_EMAIL}`);
  }

  function call() {
    track(buttonNames.CALL_US, { phoneNumber });
    void openUrl(`tel: +91${Kirovo.supportNumber}`);
  }

  return (
    <View style={styles.panel}>
      <View style={styles.titleRow}>
        <AppText role="heading" aria-level={2} size="XXL" weight="BLACK" style={styles.title}>
          {TITLE}
        </AppText>
        <VideoBox heading={TITLE} onPress={openGuide}>
          <UploadGuidePicture />
        </VideoBox>
      </View>
      <Touchable style={styles.link} onPress={openGuide}>
        <AppText weight="BLACK" color="GREEN_DARK_1" style={styles.underlined}>
          How does it work?
        </AppText>
      </Touchable>
      <View style={styles.box}>
        <View style={styles.row}>
          <SheetUploadIllustration />
          <AppText size="MD" color="GREY_DARK" style={styles.words}>
            {text('SHARE_YOUR_PRODUCT_DETAILS_NOTE')}
          </AppText>
        </View>
        <UploadButton step={step} onPress={upload} />
      </View>
      <OutlinedButton
        label="Download Sample File"
        color="GREEN_DARK_1"
        icon={<DownloadIcon color={COLORS.GREEN_DARK_1} />}
        onPress={downloadSample}
      />
      <ContactRow icon={<MailIcon />} title="Email Catalogue" action="EMAIL" onPress={mail}>
        <AppText size="SM" style={styles.underlined}>
          {Config.CATALOGUE_EMAIL}
        </AppText>
      </ContactRow>
      <ContactRow icon={<CallIcon color={COLORS.BLACK} />} title="Need help?" action="CALL" onPress={call}>
        <AppText size="SM">Connect with catalogue expert</AppText>
      </ContactRow>
    </View>
  );
}

const LABELS = {
  ready: { key: 'UPLOAD_FILE', look: {} },
  picking: { key: 'UPLOAD_FILE', look: {} },
  uploading: { key: 'UPLOADING_FILE', look: {} },
  succeeded: { key: 'FILE_UPLOADED_SUCCESSFULLY', look: { color: 'PINK' } },
  failed: { key: 'ERROR_WHILE_UPLOADING_FILE', look: { color: 'RED' } },
  unconfirmed: { key: 'UPLOAD_NOT_CONFIRMED', look: { color: 'BLACK' } },
} as const;

function UploadButton({ step, onPress }: { step: UploadStep; onPress: () => void }) {
  const text = useText();
  const { key, look } = LABELS[step];
  return (
    <Button
      aria-live="polite"
      label={text(key).toUpperCase()}
      textStyles={look}
      disabled={step !== 'ready'}
      isBusy={step === 'picking' || step === 'uploading'}
      onPress={onPress}
    />
  );
}

interface ContactRowProps {
  icon: ReactNode;
  title: string;
  children: ReactNode;
  action: string;
  onPress: () => void;
}

function ContactRow({ icon, title, children, action, onPress }: ContactRowProps) {
  return (
    <View style={[styles.row, styles.contact]}>
      {icon}
      <View style={styles.words}>
        <AppText weight="BOLD">{title}</AppText>
        {children}
      </View>
      <Button label={action} textStyles={{ size: 'MD' }} style={styles.action} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: SPACERS[4], padding: SPACERS[4], backgroundColor: COLORS.WHITE },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { width: '50%' },
  link: { alignSelf: 'flex-start', marginTop: -SPACERS[2] },
  underlined: { textDecorationLine: 'underline' },
  box: {
    gap: SPACERS[4],
    padding: SPACERS[4],
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: COLORS.GREY,
    backgroundColor: COLORS.GREY_LIGHT2,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[3] },
  words: { flex: 1 },
  contact: { paddingTop: SPACERS[4], borderTopWidth: 1, borderColor: COLORS.GREY_LIGHT },
  action: { minWidth: 80, minHeight: 44 },
});

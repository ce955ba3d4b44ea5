import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { kycVerification } from '@/core/api/accountApi';
import { clientMessage } from '@/core/api/failures';
import { errorToast } from '@/core/helpers/errorToast';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import type { TextKey } from '@/core/texts';
import { DatePicker } from '@/platform/DatePicker';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { DocumentPlaceholder } from '@/ui/drawings/DocumentPlaceholder';
import { WarningIcon } from '@/ui/drawings/WarningIcon';
import { faceStyle } from '@/ui/faceStyle';
import { Input } from '@/ui/form/FormField';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Touchable } from '@/ui/Touchable';
import { COLORS, FONTSIZE, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { onboardingStyles } from '../../onboardingStyles';
import { documentQuery, type OwnerMethod, type OwnerProof } from '../ownerCheck';
import type { DetailsForm } from '../useDetailsForm';
import type { Photo } from '../usePhotos';
import { CheckPage } from './CheckPage';
import { ErrorBox } from './fields';
import { PhotoBox } from './PhotoBox';

export type DocumentMethod = Exclude<OwnerMethod, 'AADHAR_CARD'>;
type NumberMethod = Exclude<DocumentMethod, 'VALID_DOCUMENT_IMAGE'>;

interface Props {
  method: DocumentMethod | null;
  hasAadhaarFailed: boolean;
  form: DetailsForm;
  photo: Photo;
  onClose: () => void;
  onPassed: (proof: OwnerProof) => void;
}

const TITLES: Record<NumberMethod, TextKey> = {
  DL: 'VALIDATE_USING_DRIVERS_LICENSE',
  VOTER_ID: 'VALIDATE_USING_VOTER_ID',
  PAN_CARD: 'VALIDATE_USING_PAN_CARD',
};

const DOCUMENTS: Record<NumberMethod, TextKey> = {
  DL: 'DRIVERS_LICENSE',
  VOTER_ID: 'VOTER_ID_CARD',
  PAN_CARD: 'PAN_CARD',
};

/** Verifies the owner by a document other than the Aadhaar number, or by a picture of one. */
export function OwnerDocumentPage({ method, hasAadhaarFailed, form, photo, onClose, onPassed }: Props) {
  const looks = onboardingStyles();
  const text = useText();
  const { personalKycType } = form.details;
  const title = method === 'VALID_DOCUMENT_IMAGE' ? pictureTitle(personalKycType) : method && TITLES[method];

  return (
    <CheckPage show={method !== null} title={title ? text(title) : ''} onClose={onClose}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[looks.block, styles.page]}>
        {hasAadhaarFailed && (
          <View style={styles.warning}>
            <WarningIcon width={48} height={48} color={COLORS.WHITE} />
            <AppText color="WHITE" align="center">
              {text('AADHAR_CARD_VALIDATION_FAILED')}
            </AppText>
          </View>
        )}
        {method === 'VALID_DOCUMENT_IMAGE' ? (
          <PictureOfDocument form={form} photo={photo} onPassed={onPassed} />
        ) : (
          method && <NumberOfDocument method={method} onPassed={onPassed} />
        )}
      </ScrollView>
    </CheckPage>
  );
}

type NumberCheck = { kind: 'none' } | { kind: 'loading' } | { kind: 'failed'; message: string };

function NumberOfDocument({ method, onPassed }: { method: NumberMethod; onPassed: Props['onPassed'] }) {
  const looks = onboardingStyles();
  const text = useText();
  const latest = useLatestRequest();
  const [number, setNumber] = useState('');
  const [dlDOB, setDlDOB] = useState<Date | null>(() => new Date());
  const [check, setCheck] = useState<NumberCheck>({ kind: 'none' });
  const placeholder = text('PLEASE_ENTER_YOUR_ID_NUMBER_STR', { businessKycId: text(DOCUMENTS[method]) });

  function submit(birth: Date) {
    setCheck({ kind: 'loading' });
    latest.ask(
      (signal) => kycVerification('GET', documentQuery(method, number, birth), undefined, signal),
      (answer) => {
        if (answer.ok) return onPassed({ method, photo: answer.data?.photo });
        setCheck({ kind: 'failed', message: clientMessage(answer.failure) });
        errorToast();
      },
    );
  }

  return (
    <>
      <Input
        aria-label={placeholder}
        placeholder={placeholder}
        maxLength={100}
        autoCapitalize="words"
        value={number}
        onChangeText={setNumber}
      />
      {method === 'DL' && (
        <>
          <AppText size="MD">{text('DOB')}</AppText>
          <DatePicker
            label={text('DOB')}
            value={dlDOB}
            latest={new Date()}
            onPick={setDlDOB}
            style={styles.date}
            textStyle={{ fontFamily: faceStyle('NORMAL').fontFamily, fontSize: FONTSIZE.MD }}
          >
            {(open) => (
              <Touchable
                aria-label={`${text('DOB')}: ${dlDOB?.toLocaleDateString()}`}
                style={styles.date}
                onPress={open}
              >
                <AppText size="MD">{dlDOB?.toLocaleDateString()}</AppText>
              </Touchable>
            )}
          </DatePicker>
        </>
      )}
      <View style={looks.marginTop2}>
        <Button
          label={text('SUBMIT')}
          isBusy={check.kind === 'loading'}
          disabled={number === '' || dlDOB === null}
          onPress={() => dlDOB && submit(dlDOB)}
        />
      </View>
      {check.kind === 'failed' && <ErrorBox message={check.message || text('OOPS_SOMETHING_WENT_WRONG')} />}
    </>
  );
}

function pictureTitle(personalKycType: string): TextKey {
  if (personalKycType === 'VOTER_ID') return 'UPLOAD_YOUR_VOTER_ID';
  return personalKycType === 'DRIVING_LICENCE' ? 'UPLOAD_YOUR_DRIVERS_LICENCE' : 'UPLOAD_YOUR_AADHAR_CARD';
}

/** Documents that the retailer can upload a picture of. */
type PersonalKycType = 'AADHAR_CARD' | 'VOTER_ID' | 'DRIVING_LICENCE';

const PICTURED: [type: PersonalKycType, name: TextKey][] = [
  ['AADHAR_CARD', 'AADHAR_CARD'],
  ['VOTER_ID', 'VOTER_ID_CARD'],
  ['DRIVING_LICENCE', 'DRIVERS_LICENSE'],
];

function PictureOfDocument({ form, photo, onPassed }: Pick<Props, 'form' | 'photo' | 'onPassed'>) {
  const looks = onboardingStyles();
  const text = useText();
  const { personalKycImage, personalKycType } = form.details;
  const isMissing = personalKycImage === '' || photo.upload.kind === 'uploading';

  return (
    <>
      <PhotoBox
        label={text(pictureTitle(personalKycType))}
        url={personalKycImage}
        photo={photo}
        Placeholder={DocumentPlaceholder}
      />
      <Button
        label={text('SUBMIT')}
        disabled={isMissing}
        onPress={() => onPassed({ method: 'VALID_DOCUMENT_IMAGE' })}
      />
      <AppText size="MD" align="center" style={looks.marginTop4}>
        {text('INSTEAD_VALIDATE_USING')}
      </AppText>
      {PICTURED.filter(([type]) => type !== personalKycType).map(([type, name]) => (
        <OutlinedButton
          key={type}
          isLarge
          color="GREEN_DARK_1"
          label={text(name).toUpperCase()}
          onPress={() => form.handleChange('personalKycType', type)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACERS[3] },
  warning: {
    alignItems: 'center',
    gap: SPACERS[2],
    padding: SPACERS[4],
    borderRadius: 8,
    backgroundColor: COLORS.RED,
  },
  date: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREY_LIGHT,
  },
});

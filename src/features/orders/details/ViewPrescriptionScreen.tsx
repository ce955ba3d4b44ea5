import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Prescription } from '@/core/api/types/orders';
import { useRouteParams } from '@/core/navigation/routes';
import { AppImage } from '@/ui/AppImage';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';

/** An order's prescriptions: one at full size, and all of them as thumbnails. */
export function ViewPrescriptionScreen() {
  const text = useText();
  const { prescriptions } = useRouteParams<'ViewPrescription'>();
  const list: Prescription[] = Array.isArray(prescriptions) ? prescriptions : [];
  const [selected, setSelected] = useState(list[0]);
  const title = text('PRESCRIPTIONS');

  return (
    <Page screen="Prescription" pageTitle={title}>
      {selected ? (
        <>
          <LargePicture key={selected.url} url={selected.url} title={title} />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
            contentContainerStyle={styles.thumbnails}
          >
            {list.map((prescription, index) => {
              const isSelected = prescription.id === selected.id;
              return (
                <Touchable
                  key={prescription.id}
                  aria-label={`${text('VIEW')} ${index + 1}`}
                  aria-selected={isSelected}
                  style={[styles.thumbnail, isSelected && styles.selected]}
                  onPress={() => setSelected(prescription)}
                >
                  <AppImage source={prescription.url} label="" style={styles.fill} />
                </Touchable>
              );
            })}
          </ScrollView>
        </>
      ) : (
        <EmptyBlock words={text('NOT_UPLOAD_PRESCRIPTION')} picture={null} />
      )}
    </Page>
  );
}

/**
 * The selected prescription. A spinner or an error shows that it hasn't loaded, or it would look like an
 * empty one.
 */
function LargePicture({ url, title }: { url: string; title: string }) {
  const [picture, setPicture] = useState<'loading' | 'ready' | 'failed'>('loading');
  if (picture === 'failed') return <ErrorRetry handleRetry={() => setPicture('loading')} />;
  return (
    <View style={styles.picture}>
      <AppImage
        source={url}
        contentFit="contain"
        label={title}
        style={styles.fill}
        onLoad={() => setPicture('ready')}
        onError={() => setPicture('failed')}
      />
      {picture === 'loading' && <Spinner size={36} style={styles.loading} />}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, margin: SPACERS[4] },
  loading: StyleSheet.absoluteFill,
  strip: { flexGrow: 0 },
  thumbnails: { gap: SPACERS[2], padding: SPACERS[4], paddingTop: 0 },
  thumbnail: { width: 70, height: 91, borderWidth: 2, borderColor: COLORS.TRANSPARENT },
  selected: { borderColor: COLORS.BLUE },
  fill: { flex: 1 },
});

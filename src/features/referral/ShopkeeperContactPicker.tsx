/*
 * Shows the phone's contacts in a searchable list and hands the chosen shopkeeper to the caller.
 * `usePhoneContacts` supplies the book, whose kind decides between a spinner, a panel for denied
 * access and the rows. A new shopkeeper can be entered in a second form, which ends in the same
 * `choose` as a tap on a row. The search text and the form's visibility live here, and are reset
 * whenever the picker closes.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePhoneContacts } from '@/core/hooks/usePhoneContacts';
import { AppModal } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { ContactsDeniedPanel } from '@/ui/ContactsDeniedPanel';
import { AddPersonIcon } from '@/ui/drawings/AddPersonIcon';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { SearchField } from '@/ui/form/SearchField';
import { InitialsBadge, lettersOf } from '@/ui/InitialsBadge';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { matchingContacts } from './matchingContacts';
import { NewShopkeeperForm, type Shopkeeper } from './NewShopkeeperForm';

interface Props {
  show: boolean;
  setContact: (shopkeeper: Shopkeeper) => void;
  onClose: () => void;
}

/** Lets the retailer choose a shopkeeper from the phone's contacts, or enter a new one. */
export function ShopkeeperContactPicker({ show, setContact, onClose }: Props) {
  const text = useText();
  const { book, turnOn } = usePhoneContacts();
  // Kept outside the list, because closing the form or the picker must clear it.
  const [searchText, setSearchText] = useState('');
  const [isFormShown, setIsFormShown] = useState(false);

  // Clears the search as well, so after leaving the form the user sees the whole list again.
  function closeForm() {
    setIsFormShown(false);
    setSearchText('');
  }

  // Resets the local state before telling the parent. The component stays mounted while `show` is
  // false, so an old search would otherwise still be there at the next opening.
  function close() {
    closeForm();
    onClose();
  }

  // Both ways of choosing end here, so the name is trimmed in either case. The number is passed on
  // as it is, without the +91 that the rows put before it.
  function choose({ name, phoneNumber }: Shopkeeper) {
    setContact({ name: name.trim(), phoneNumber });
    close();
  }

  // The list gets no rows while the book is loading and also when nothing matches, so this tells
  // the two cases apart.
  const withoutRows =
    book.kind === 'loading' ? (
      <Spinner style={styles.loading} />
    ) : (
      <EmptyBlock words={text('NO_CONTACTS_FOUND')} />
    );

  // The denied panel takes the place of the list only, so a new shopkeeper can be entered without
  // access to the contacts. With `keyboardShouldPersistTaps` set to handled, the first tap on a
  // row chooses it even while the keyboard is open, instead of just hiding the keyboard. The rows
  // are keyed by phone number, so two contacts with the same number would share a key.
  const body = (
    <>
      <SearchField
        placeholder={text('SEARCH_SHOPKEEPER_PLACEHOLDER')}
        maxLength={20}
        value={searchText}
        style={styles.search}
        onChangeText={setSearchText}
      />
      <Touchable style={styles.row} onPress={() => setIsFormShown(true)}>
        <View style={styles.avatar}>
          <AddPersonIcon color={COLORS.BLUE} />
        </View>
        <AppText weight="BOLD" style={styles.words}>
          {text('NEW_SHOPKEEPER')}
        </AppText>
        <AppText size="XS" weight="BLACK" color="WHITE" style={styles.tag}>
          {text('CREATE')}
        </AppText>
      </Touchable>
      {book.kind === 'denied' ? (
        <ContactsDeniedPanel onTurnOn={turnOn} />
      ) : (
        <FlashList
          data={book.kind === 'ready' ? matchingContacts(book.contacts, searchText) : []}
          keyExtractor={({ phoneNumber }) => phoneNumber}
          keyboardShouldPersistTaps="handled"
          maintainVisibleContentPosition={{ disabled: true }}
          ListEmptyComponent={withoutRows}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <Touchable style={styles.row} onPress={() => choose(item)}>
              <InitialsBadge letters={lettersOf(item.name)} />
              <View style={styles.words}>
                <AppText numberOfLines={1}>{item.name.trim()}</AppText>
                <AppText size="SM" color="BLACK_LIGHTER">{`+91 ${item.phoneNumber}`}</AppText>
              </View>
            </Touchable>
          )}
        />
      )}
    </>
  );

  // The form is a sibling of the modal and has its own flag. Cancelling it leaves the picker open,
  // while adding a shopkeeper closes both through `choose`.
  return (
    <>
      <AppModal
        show={show}
        animationType="fade"
        heading={text('SELECT_CONTACT')}
        closeButton
        onClose={close}
        body={body}
      />
      <NewShopkeeperForm show={isFormShown} onAdd={choose} onClose={closeForm} />
    </>
  );
}

/**
 * The list's content grows to the full height, which gives the empty block or the spinner the
 * whole space. The avatar's radius is half of its 44 points, which makes it a circle.
 */
const styles = StyleSheet.create({
  search: { margin: SPACERS[4], marginBottom: SPACERS[2], borderWidth: 1, borderColor: COLORS.GREY_LIGHT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[3],
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
  },
  avatar: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: COLORS.BLUE_LIGHTER,
  },
  words: { flex: 1 },
  tag: { paddingVertical: 2, paddingHorizontal: SPACERS[2], borderRadius: 4, backgroundColor: COLORS.BLUE },
  list: { flexGrow: 1 },
  loading: { padding: SPACERS[6] },
});

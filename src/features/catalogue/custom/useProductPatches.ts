import { lookIfUnsure } from '@/core/api/failures';
import { type Answer, type Failure, NO_ANSWER } from '@/core/api/http';
import type { FullVariantPatch, NewVariant, StoreProduct, VariantPatch } from '@/core/api/types/catalogue';
import { changeInTurn, noteChange, type Patches } from '@/core/catalogue/changesInTurn';
import { findProduct } from '@/core/catalogue/findProduct';
import { loadFresh } from '@/core/catalogue/loadFresh';
import { showsPatches } from '@/core/catalogue/showsPatches';
import { archiveChanged, showInLists } from '@/core/catalogue/useChangeProduct';
import { errorToast } from '@/core/helpers/errorToast';
import { within } from '@/core/helpers/within';
import { watchSession } from '@/core/session/watchSession';
import { patchProductRequest, patchVariantsRequest } from '@/core/state/actions';
import { type RequestCreator, useAsk } from '@/core/state/ask';
import { useMain } from '@/core/state/hooks';
import { archiveEntries } from '../packs/archiveEntries';
import { changesOver, showsChanges } from './productBodies';

type Patch = RequestCreator<StoreProduct, Failure>;

/** How long an update waits for the product as another phone may have left it. */
const PATIENCE_MS = 5000;

/** The requests that change a custom product. Each returns the updated product. */
export function useProductPatches(product: StoreProduct, typedName: string) {
  const ask = useAsk();
  const { id } = product;
  const storeCode = useMain((main) => main.profile?.code);
  const look = () => findProduct(id, [product.displayName, typedName], storeCode);

  async function send(patch: Patch): Promise<Answer<StoreProduct>> {
    const outcome = await ask(patch);
    return outcome.ok ? { ok: true, status: 200, data: outcome.data } : { ok: false, failure: outcome.told };
  }

  async function sendAndLook(patch: Patch, isAsWanted: (found: StoreProduct) => boolean) {
    const answer = await lookIfUnsure(await send(patch), look, isAsWanted);
    if (answer.ok) showInLists(answer.data);
    return answer;
  }

  /**
   * `prepare` is called when it's the changes' turn. These requests go to the selected shop. After a switch of shop,
   * waiting ones are dropped.
   */
  async function write(
    changes: Patches,
    prepare: () => Patch | Promise<Patch>,
    isAsWanted: (found: StoreProduct) => boolean,
  ) {
    const { isSameRetailer, isSameShop } = watchSession();
    async function sendNow() {
      const patch = await prepare();
      return isSameShop() ? sendAndLook(patch, isAsWanted) : NO_ANSWER;
    }
    const answer = await changeInTurn(changes, sendNow, product);
    if (isSameShop()) return answer;
    if (!answer.ok && isSameRetailer()) errorToast(product.displayName);
    return new Promise<never>(() => {});
  }

  const setVariants = (products: VariantPatch[]) =>
    write(
      products,
      () =>
        (...outcomes) =>
          patchProductRequest(id, { products }, ...outcomes),
      (found) => showsPatches(found, products),
    );

  return {
    look,
    async add(products: NewVariant[]) {
      const { isSameShop } = watchSession();
      const answer = await send((...outcomes) =>
        patchProductRequest(id, { action: 'ADD_VARIANT', products }, ...outcomes),
      );
      noteChange([product]);
      return isSameShop() ? answer : new Promise<never>(() => {});
    },
    /** `isUnsure`: an earlier attempt may have changed the product, so only the server knows what it was before. */
    change(changes: FullVariantPatch[], isUnsure: boolean) {
      let current = changes;
      return write(
        changes,
        async () => {
          const present = await within(PATIENCE_MS, loadFresh(product));
          if (present) current = changesOver(present, isUnsure ? present : product, changes);
          return (...outcomes) => patchVariantsRequest(id, current, ...outcomes);
        },
        (found) => showsChanges(found, current),
      );
    },
    setStock: (variantId: number, inStock: boolean) => setVariants([{ id: variantId, inStock }]),
    async setArchived(archive: boolean) {
      const answer = await setVariants(archiveEntries(product, archive));
      if (answer.ok) archiveChanged.tell();
      return answer;
    },
  };
}

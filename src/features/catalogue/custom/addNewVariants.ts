import { mayHaveBeenDone } from '@/core/api/failures';
import type { Answer } from '@/core/api/http';
import type { NewVariant, StoreProduct, StoreProductVariant } from '@/core/api/types/catalogue';
import { variantsOrSelf } from '@/core/helpers/variantsOrSelf';
import { addedVariants, hasSize } from './productBodies';
import type { VariantFormItem } from './productForm';

const TRIES = 3;

interface Server {
  add: (variants: NewVariant[]) => Promise<Answer<StoreProduct>>;
  look: () => Promise<Answer<StoreProduct>>;
}

export type Addition =
  | { kind: 'added'; product: StoreProduct }
  | { kind: 'refused' }
  /** The server may have added the variants. Check that before sending them again, or they are added twice. */
  | { kind: 'unsure' };

/**
 * Adds the variants that have no id yet. The server accepts duplicates, so after a lost answer this checks the
 * product before it tries again.
 */
export async function addNewVariants(variants: VariantFormItem[], { add, look }: Server): Promise<Addition> {
  for (let attempt = 1; attempt <= TRIES; attempt += 1) {
    const answer = await add(addedVariants(variants));
    if (answer.ok) return { kind: 'added', product: answer.data };
    if (!mayHaveBeenDone(answer.failure)) continue;
    const found = await look();
    if (!found.ok) return { kind: 'unsure' };
    if (takenVariants(variants, found.data).size > 0) return { kind: 'added', product: found.data };
  }
  return { kind: 'refused' };
}

/** Finds the newly added variants in the server's product. Returns them by their keys in the form. */
export function takenVariants(sent: VariantFormItem[], product: StoreProduct) {
  const fresh = variantsOrSelf<StoreProductVariant>(product).filter(
    ({ id }) => !sent.some((each) => each.id === id),
  );
  const taken = new Map<number, StoreProductVariant>();
  for (const variant of sent) {
    const held = variant.id === undefined && fresh.find((each) => hasSize(each, variant));
    if (held) taken.set(variant.key, held);
  }
  return taken;
}

/** Sets the ids of the added variants, so that the next save updates them instead of adding them again. */
export function withTakenIds(variants: VariantFormItem[], taken: Map<number, StoreProductVariant>) {
  return variants.map((variant) => {
    const held = taken.get(variant.key);
    return held ? { ...variant, id: held.id, inStock: held.inStock, deleted: false } : variant;
  });
}

/** Adds the variants that the product doesn't list yet. Returns the same object if there are none. */
export function withVariants(product: StoreProduct, added: StoreProductVariant[]): StoreProduct {
  const listed = variantsOrSelf<StoreProductVariant>(product);
  const missing = added.filter(({ id }) => !listed.some((each) => each.id === id));
  return missing.length > 0 ? { ...product, variants: [...listed, ...missing] } : product;
}

/** The variants of a product of the shop or the library. One that lists none is its own only variant. */
export function variantsOrSelf<Variant extends { id: number }>({
  variants,
  ...itself
}: NoInfer<Variant> & { variants?: Variant[] | null }): Variant[] {
  return variants?.length ? variants : [itself as unknown as Variant];
}

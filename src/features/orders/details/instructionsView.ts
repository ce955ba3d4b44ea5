import type { SpecialInstructions } from '@/core/api/types/orders';
import { screenNames } from '@/core/services/eventNames';

/** Splits the special instructions into their parts. A note of only blanks counts as none. */
export function partsOf(instructions?: SpecialInstructions | null) {
  const { textNote, images, VoiceData } = instructions ?? {};
  return { note: textNote?.trim() ? textNote : '', pictures: images ?? [], voiceNote: VoiceData || null };
}

function typeOf({ note, pictures, voiceNote }: ReturnType<typeof partsOf>) {
  if (note) return pictures.length > 0 ? 'Text + Image' : 'Text';
  if (pictures.length > 0) return 'Image';
  return voiceNote ? 'voiceNote' : 'Other';
}

/** The event data for a view of the special instructions. */
export function instructionsView(instructions?: SpecialInstructions | null) {
  const parts = partsOf(instructions);
  const { note, pictures, voiceNote } = parts;
  const Type = typeOf(parts);
  return {
    section: screenNames.SPECIAL_INSTRUCTION_VIEW,
    page: screenNames.ORDER_DETAILS,
    Type,
    ...(pictures.length > 0 && { Images: pictures.join(',') }),
    ...(note && { Text: note }),
    ...(voiceNote && { VoiceNote: Type === 'voiceNote' ? voiceNote : '' }),
  };
}

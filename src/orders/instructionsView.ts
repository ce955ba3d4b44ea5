import { screenNames } from '@/core/services/eventNames';
import type { SpecialInstructions } from './types';

/** What a customer sent along with an order. A note of blanks is none. */
export function partsOf(instructions?: SpecialInstructions | null) {
  const { textNote, images, VoiceData } = instructions ?? {};
  return { note: textNote?.trim() ? textNote : '', pictures: images ?? [], voiceNote: VoiceData || null };
}

/** The report that the retailer saw them. */
export function instructionsView(instructions?: SpecialInstructions | null) {
  const { note, pictures, voiceNote } = partsOf(instructions);
  const hasPictures = pictures.length > 0;
  const Type = note
    ? hasPictures
      ? 'Text + Image'
      : 'Text'
    : hasPictures
      ? 'Image'
      : voiceNote
        ? 'voiceNote'
        : 'Other';
  return {
    section: screenNames.SPECIAL_INSTRUCTION_VIEW,
    page: screenNames.ORDER_DETAILS,
    Type,
    ...(hasPictures && { Images: pictures.join(',') }),
    ...(note && { Text: note }),
    ...(voiceNote && { VoiceNote: Type === 'voiceNote' ? voiceNote : '' }),
  };
}

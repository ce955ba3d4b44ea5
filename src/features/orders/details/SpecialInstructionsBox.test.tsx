import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions } from 'react-native';
import type { SpecialInstructions } from '@/core/api/types/orders';
import { logScreenLoad } from '@/core/services/engagementTracking';
import { openSound, type SoundState } from '@/platform/sound';
import { renderInApp } from '@/ui/testing';
import { SpecialInstructionsBox } from './SpecialInstructionsBox';
import type { VoiceNoteHandle } from './VoiceNotePlayer';

jest.mock('@/core/services/engagementTracking');
jest.mock('@/platform/sound', () => ({ openSound: jest.fn(async () => null) }));

const VoiceData = 'https://files/note.mp3';

test.each<[SpecialInstructions, object]>([
  [{}, { Type: 'Other' }],
  [
    { textNote: 'Ring\ntwice', VoiceData },
    { Type: 'Text', Text: 'Ring\ntwice', VoiceNote: '' },
  ],
  [
    { textNote: 'These', images: ['a', 'b'] },
    { Type: 'Text + Image', Text: 'These', Images: 'a,b' },
  ],
  [
    { textNote: ' ', images: ['a'] },
    { Type: 'Image', Images: 'a' },
  ],
  [
    { textNote: '', images: [], VoiceData },
    { Type: 'voiceNote', VoiceNote: VoiceData },
  ],
])('%j is reported as seen', (specialInstructions, view) => {
  renderInApp(<SpecialInstructionsBox specialInstructions={specialInstructions} />);
  expect(logScreenLoad).toHaveBeenLastCalledWith({
    section: 'Special Instruction View',
    page: 'Orders Details',
    ...view,
  });
});

test('a note is one line of words; blanks are no instructions', () => {
  renderInApp(
    <>
      <SpecialInstructionsBox specialInstructions={{ textNote: 'Ring\ntwice' }} />
      <SpecialInstructionsBox specialInstructions={{ textNote: ' \n', images: [], VoiceData: null }} />
    </>,
  );
  expect(screen.getByText('Ring twice')).toBeOnTheScreen();
  expect(screen.getAllByRole('heading')).toHaveLength(1);
});

describe('a voice note', () => {
  const sound = { play: jest.fn(), pause: jest.fn(), seek: jest.fn(), close: jest.fn() };

  async function open() {
    let update: (state: SoundState) => void = () => undefined;
    jest.mocked(openSound).mockImplementation(async (_source, show) => {
      update = show;
      return sound;
    });
    const ref = createRef<VoiceNoteHandle>();
    renderInApp(<SpecialInstructionsBox ref={ref} specialInstructions={{ VoiceData }} />);
    await act(async () => undefined);
    jest.clearAllMocks();
    return { ref, setSound: (state: SoundState) => act(() => update(state)) };
  }

  test('plays, and pauses by its button and by the page', async () => {
    const { ref, setSound } = await open();
    await userEvent.press(screen.getByRole('button', { name: 'Play voice note' }));
    expect(sound.play).toHaveBeenCalledTimes(1);
    setSound({ isPlaying: true, position: 65.4, length: 90 });
    expect(screen.getByText('01 : 05')).toBeOnTheScreen();
    await userEvent.press(screen.getByRole('button', { name: 'Pause voice note' }));
    ref.current?.pause();
    expect(sound.pause).toHaveBeenCalledTimes(2);
  });

  test.each([
    ['half the window', 0.5, 40],
    ['past the end', 0.95, 60],
    ['past the start', -0.5, 0],
  ])('dragged by %s', async (_case, part, position) => {
    const { setSound } = await open();
    setSound({ isPlaying: false, position: 10, length: 60 });
    const bar = screen.getByRole('slider');
    const at = (pageX: number) => ({ nativeEvent: { pageX } });
    fireEvent(bar, 'responderGrant', at(100));
    fireEvent(bar, 'responderMove', at(100 + part * Dimensions.get('window').width));
    fireEvent(bar, 'responderRelease', at(0));
    expect(sound.seek).toHaveBeenCalledWith(position);
  });
});

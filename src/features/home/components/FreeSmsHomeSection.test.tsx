import { screen, userEvent, waitFor } from '@testing-library/react-native';
import * as freeSmsApi from '@/core/api/freeSmsApi';
import type { FreeSmsTemplates } from '@/core/api/types/freeSms';
import * as remoteConfig from '@/core/services/remoteConfig';
import { renderInApp } from '@/ui/testing';
import { FreeSmsHomeSection } from './FreeSmsHomeSection';

const templates = [
  { id: 4, smsText: 'Fresh mangoes are here', tag: 'Summer &amp; sweet &#8377;' },
  { id: 5, smsText: 'We deliver until 10', tag: '' },
];
const ribbon = { freeSmsStrNew: { en: '50 Free SMS' } };

function renderSection(data: FreeSmsTemplates | null, setting: remoteConfig.FreeSmsMeta = ribbon) {
  const failure = { kind: 'no answer' } as const;
  const answer = data ? ({ ok: true, status: 200, data } as const) : ({ ok: false, failure } as const);
  const asked = jest.spyOn(freeSmsApi, 'getTemplates').mockResolvedValue(answer);
  jest.spyOn(remoteConfig, 'getFreeSmsMeta').mockResolvedValue(setting);
  return { asked, ...renderInApp(<FreeSmsHomeSection />) };
}

test('an SMS shows its tag as HTML reads it, and leads to the choice of who gets it', async () => {
  const { navigated } = renderSection({ data: templates });
  expect(await screen.findByText('50 Free SMS')).toBeVisible();
  expect(screen.getByText('Summer & sweet ₹')).toBeVisible();

  const [, second] = screen.getAllByRole('button', { name: 'SEND' });
  await userEvent.press(second as never);
  expect(navigated).toEqual([
    expect.objectContaining({
      payload: expect.objectContaining({
        name: 'FreeSMSSelectContacts',
        params: { selectedTemplateId: '5' },
      }),
    }),
  ]);
});

test.each([
  ['nothing to send', { count: 0, data: templates }, ribbon],
  ['no answer', null, ribbon],
  ['nothing to write on the ribbon', { data: templates }, {}],
])('there is no section with %s', async (_, data, setting) => {
  const { asked } = renderSection(data, setting);
  await waitFor(() => expect(asked).toHaveBeenCalled());
  await waitFor(() => asked.mock.results[0]?.value);
  expect(screen.queryByRole('button')).toBeNull();
});

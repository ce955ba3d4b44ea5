import { act } from '@testing-library/react-native';
import * as deliveryApi from '@/core/api/deliveryApi';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { SalesKhataScreen } from './SalesKhataScreen';

jest.mock('@/core/api/deliveryApi');
jest.mock('@/platform/toast');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test.each([undefined, { id: 4, name: 'Asha' }, { name: 'Asha', phoneNumber: 'null' }])(
  'the orders of %j are not asked for, since they would be everybody’s',
  async (customer) => {
    const { navigated } = renderInApp(<SalesKhataScreen />, { params: { customer } });
    await act(() => jest.advanceTimersByTimeAsync(100));
    expect(deliveryApi.order).not.toHaveBeenCalled();
    expect(showToast).toHaveBeenCalledTimes(1);
    expect(navigated).toMatchObject([{ type: 'REPLACE', payload: { name: 'CustomerKhata' } }]);
  },
);

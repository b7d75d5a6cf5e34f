import { phone } from '@test/sdk/phone';
import { app } from '@test/testApp';
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ApiResponse } from '@/core/rest/api';
import { updateStateNavigation } from '@/core/store/nav';
import { LogSentry } from './LogSentry';
import { ConfirmPaymentSentry } from './transactions';
import { useSentryInstrumentation } from './useSentryInstrumentation';

beforeEach(() => phone.reset());

const reports = () => JSON.stringify(phone.records.crashReports);
const spans = () =>
  phone.records.crashReports.filter(({ kind }) => kind === 'span').map(({ content }) => content);

function enter(routeName: string, params?: object) {
  app.dispatch(
    updateStateNavigation({
      index: 0,
      isTransitioning: false,
      routes: [{ key: routeName, routeName, params }],
    }),
  );
}

it('reports a change of screen, but not one of parameters', () => {
  enter('LoginScreen');
  enter('LoginScreen', { view: 2 });

  expect(phone.records.crashLog).toEqual(['PAGE LoginScreen']);
  expect(phone.records.analytics.map(({ name }) => name)).toContain('Page_LoginScreen');
});

it("keeps a route's secrets out of its transaction, its breadcrumb and those of the next route", () => {
  renderHook(useSentryInstrumentation, {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  const names = ['resetCode', 'code', 'urlCode', 'url', 'withdrawData', 'orderData', 'qrData'];
  names.push('input', 'phoneNumber', 'address');

  enter('AnyScreen', {
    ...Object.fromEntries(names.map((name) => [name, 'hush'])),
    data: { token: 'hush', idSku: 'TVPL01WH' },
  });
  enter('LoginScreen');

  expect(reports()).toContain('TVPL01WH');
  expect(reports()).not.toContain('hush');
});

it("keeps a request's headers and secrets out of messages and spans", () => {
  const config = {
    method: 'post',
    url: '/pay',
    headers: { Authorization: 'hush' },
    data: '{"password":"hush","total":5}',
  };
  const response: ApiResponse = { ok: false, status: 500, problem: 'SERVER_ERROR', duration: 3, config };

  LogSentry('Gagal', '/pay', response);
  ConfirmPaymentSentry.createApiRequestSpan();
  ConfirmPaymentSentry.finishApiRequestSpan(response);
  ConfirmPaymentSentry.cancelTrannsaction();

  expect(phone.records.crashReports).toHaveLength(2);
  expect(reports()).not.toContain('hush');
});

it('keeps an open transaction, and sends nothing of a cancelled one', () => {
  ConfirmPaymentSentry.createPrepareProcessSpan();
  ConfirmPaymentSentry.cancelTrannsaction();
  ConfirmPaymentSentry.finishPrepareProcessSpan();
  ConfirmPaymentSentry.createTransaction('First');
  ConfirmPaymentSentry.createTransaction('Second');
  ConfirmPaymentSentry.finishTransaction('Last');
  ConfirmPaymentSentry.finishTransaction('Again');

  expect(spans()).toMatchObject([
    { name: 'Konfirmasi Pembayaran', attributes: { source: 'First', target: 'Last', status: 'Success' } },
  ]);
});

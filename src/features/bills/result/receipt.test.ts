/*
 * Checks how an answer of the back end becomes the lines of a receipt: `orderDetails` for the
 * facts, `salesTokenOrder` for the tokens. Each case gives one answer and the full list of lines
 * expected, so a missing, added or misplaced line fails it.
 */
import type { UtilityOrderResult } from '../../payment/utilityOrder';
import { orderDetails, salesTokenOrder } from './receipt';

const order = { orderDate: '5 March 2024', totalAmount: '150.00', utilityBillerName: 'Umhlanga Water' };
const paid = { transID: 'T1', easypayNumber: '91100001' };
/**
 * The message is null to show that a refund leaves out the line of an empty field.
 */
const refund = { refundStatus: 'Refunded', responseCode: 'A1', responseMessage: null, payuReference: 'PU-1' };

/**
 * The name has blanks around it, and the receipt must show it as "Home".
 */
const prepaid = (sale: object | undefined, others: object = {}): UtilityOrderResult => ({
  code: 'Success',
  orderData: { ...order, halwenUtilityOrderType: 'PREPAIDELECTRICITY', utilityBillerName: ' Home ' },
  dataResponse: { prepaidElectricityData: sale },
  ...others,
});

/**
 * The bar makes blanks at the end of a label visible, as in "Sales token |1234 5678".
 */
const lines = (rows: { lebel: string; value: string }[]) => rows.map(({ lebel, value }) => `${lebel}|${value}`);

// The kind of order picks the lines: a fine has another label for its number than a bill, and an
// unknown kind gives none. In the summary message double blanks become one and the hyphen starts a
// new line. `TT` keeps its line without a value.
test.each<[string, UtilityOrderResult, string[]]>([
  [
    'a bill',
    { orderData: { ...order, halwenUtilityOrderType: 'BILLPAYMENT' }, dataResponse: paid },
    [
      'Transaction ID:|T1',
      'Vendor:|Umhlanga Water',
      'Payment date:|5 March 2024',
      'EasyPay number:|91100001',
      'Amount paid:|150.00',
    ],
  ],
  [
    'a fine without a name',
    { orderData: { ...order, halwenUtilityOrderType: 'TRAFFICFINES', utilityBillerName: null }, dataResponse: paid },
    [
      'Transaction ID:|T1',
      'Payment date:|5 March 2024',
      'Notice number / EasyPay number:|91100001',
      'Amount paid:|150.00',
    ],
  ],
  [
    'a refund',
    { ...refund, orderData: { halwenUtilityOrderType: 'DSTV' } },
    ['Payu Reference:|PU-1', 'Refund Status:|Refunded', 'Response Code:|A1'],
  ],
  [
    'a payment beside whose code the fields of a refund are empty',
    {
      code: 'Success',
      refundStatus: null,
      responseCode: null,
      orderData: { halwenUtilityOrderType: 'DSTV', ...order },
    },
    ['Vendor:|Umhlanga Water', 'Payment date:|5 March 2024', 'Amount paid:|150.00'],
  ],
  ['a refund of an unknown kind', { ...refund, orderData: { halwenUtilityOrderType: 'AIRTIME' } }, []],
  ['a sale without its data', prepaid(undefined), ['Meter name|Home']],
  [
    'a sale with messages',
    prepaid({ slipName: ' WATER SALE ', units: 4, summaryMessage: 'Thank  you-Come again', rcvrMessage: 'Hello' }),
    [
      'Transaction type|WATER SALE',
      'Meter name|Home',
      'TT|',
      'Units|4',
      'Summary message|Thank you\nCome again',
      'Receiver message:|\nHello',
    ],
  ],
])('the receipt of %s', (_case, answer, rows) => expect(lines(orderDetails(answer))).toEqual(rows));

// A comma parts the key tokens, which are numbered only when there are several: "1111  2222, 3333
// 4444" gives KC token 1 and 2, and "1" just KC token. They come before the sales token. Line
// breaks inside a token become blanks, and a quantity of null leaves the label with its blank at
// the end.
test.each<[string, object | undefined, string[]]>([
  ['none', undefined, []],
  [
    'two to change the key, and a sale without its quantity',
    { kcToken: '1111  2222, 3333 4444', saleToken: '1234\n5678', saleKWH: null },
    ['KC token 1|1111 2222', 'KC token 2|3333 4444', 'Sales token |1234 5678'],
  ],
  [
    'one of each',
    {
      kcToken: '1',
      saleToken: '2',
      saleKWH: ' 76.4 ',
      fbeToken: '3',
      fbeKWH: '50',
      overRecToken: '4',
      pwrLmtToken: '5',
    },
    ['KC token|1', 'Sales token 76.4|2', 'FBE token 50|3', 'OverRec token |4', 'PwrLmt token|5'],
  ],
])('the tokens of a sale: %s', (_case, sale, rows) => expect(lines(salesTokenOrder(prepaid(sale)))).toEqual(rows));

import { appBase, type BackEnd } from './backEnd';

export function location(backEnd: BackEnd) {
  const { routes } = backEnd;

  routes.get(`${appBase}/fetchAddress`, (context) => {
    const { addresses } = backEnd.customerOf(context);
    if (addresses === null) return context.json({});
    if (typeof addresses === 'string') return context.json({ result: { code: addresses } });
    return context.json({ result: { code: '0' }, addresses });
  });
}

import { appBase, type BackEnd } from './backEnd';

export function pharmacy(backEnd: BackEnd) {
  const { routes } = backEnd;

  routes.get(`${appBase}/onlinescripts/patient`, (context) => context.json(backEnd.customerOf(context).patient));
  routes.get(`${appBase}/onlinescripts/scripts`, (context) => context.json(backEnd.customerOf(context).scripts));
}

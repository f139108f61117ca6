import { useEffect, useState } from 'react';
import { AppConfig } from '../../../base/AppConfig';
import { currentClient } from '../../../client/currentClient';

const { promoUnlimited, promo50gb, promo20gb, promoGlobal } = AppConfig.contentful;

const entries = { TARVELa: promoUnlimited, TARVELe: promo50gb, TARVELd: promo20gb, all: promoGlobal };

/** The promotions of today: one for each plan's code, and one for all. A text that doesn't load is left out. */
export function usePlanPromotions() {
  const [texts, setTexts] = useState<Partial<Record<string, string>>>({});
  useEffect(() => {
    for (const [name, id] of Object.entries(entries)) {
      void currentClient()
        .getPromoText(id)
        .then((result) => {
          if (result.isOk()) setTexts((known) => ({ ...known, [name]: result.getSuccess() }));
        });
    }
  }, []);
  const [bold = '', regular = ''] = texts.all?.split(' | ') ?? [];
  return { ribbons: texts, banner: { bold, regular } };
}

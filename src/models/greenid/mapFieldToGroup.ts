import { GreenIdFieldEnum, GreenIdFieldGroupEnum } from '../../base/AppEnums';

/** Every field's member name begins with the name of its group, as in "LICENCE_act_number". */
const groups = new Map<string, GreenIdFieldGroupEnum>(
  Object.entries(GreenIdFieldEnum).map(([member, field]) => {
    const [group] = member.split('_') as [keyof typeof GreenIdFieldGroupEnum];
    return [field, GreenIdFieldGroupEnum[group]];
  }),
);

/** The document group of a form field; null for a field that the app doesn't know. */
export function mapFieldToGroup(field: string) {
  return groups.get(field) ?? null;
}

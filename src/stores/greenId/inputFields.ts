import {
  type GreenIdFieldGroupEnum,
  GreenIdFieldMapStateEnum,
  GreenIdSaveCheckboxFieldEnum,
  GreenIdSaveFieldsEnum,
} from '../../base/AppEnums';
import { getSourceGroupNiceName } from '../../models/SDKModels';

type Form = { sourceId: string; [field: string]: unknown };

/** Turns a form into the fields that the identity service asked for; those that it has no value for are sent empty. */
export function inputFields(form: Form, group: GreenIdFieldGroupEnum, fields: { name: string }[]) {
  const formFields: Partial<Record<string, string>> = GreenIdFieldMapStateEnum;
  return fields.map(({ name }) => {
    const shortName = name.replace(`greenid_${form.sourceId}_`, '');
    const field = formFields[`${group}_${shortName}`];
    const value = field ? form[field] : '';
    if (shortName === GreenIdSaveCheckboxFieldEnum.tandc) {
      return { name, value: value === true ? GreenIdSaveFieldsEnum.CHECKED : GreenIdSaveFieldsEnum.NOT_CHECKED };
    }
    const text = String(value ?? '');
    return { name, value: name === 'greenid_docupload_type' ? getSourceGroupNiceName(text) : text };
  });
}

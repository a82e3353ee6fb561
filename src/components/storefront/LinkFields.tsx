import { useState } from 'react';
import { language, textOf } from '@/languages';
import { MultiPick } from '../pickers/MultiPick';
import { FindField } from '../pickers/FindField';
import { Input } from '../inputs/Input';
import { InputList } from '../pickers/InputList';
import { optionsRetry } from '../pickers/LookupField';
import type { LoadedRecord } from '../hooks/useRecord';
import { hasTarget, EXTERNAL_LINK, type Link, type LinkType, type TargetType } from './links';
import { APP_TARGETS, nameOf, TARGETS, type AppTargetType, type TargetRow } from './targets';

type Props = {
  /** Initialise with `readLink`. */
  link: Link;
  onChange: (link: Link) => void;
  /** The offered types; if the form fetches them, the field offers the retry. */
  types: readonly LinkType[] | LoadedRecord<LinkType[]>;
  /** Called when a type is chosen, so that the form can use it as the record's title. */
  onType?: (type: LinkType) => void;
  isTypeFixed?: boolean;
  disabled?: boolean;
  /** The link is for the shop app, whose targets are picked in a separate sheet. */
  isApp?: boolean;
};

/** The fields for the link of a menu entry or banner: its type and, if that has one, its target. */
export function LinkFields({ link, onChange, types, onType, isTypeFixed, disabled, isApp }: Props) {
  const { type } = link;
  const target = hasTarget(type) && {
    target: link.targets[type],
    onPick: (row: TargetRow) =>
      onChange({ ...link, targets: { ...link.targets, [type]: { id: row.id, name: nameOf(row) } } }),
  };
  return (
    <>
      <InputList
        title={language.linkType}
        value={type ? { id: type } : null}
        disabled={disabled || isTypeFixed}
        onChange={(chosen) => {
          onChange({ ...link, type: chosen.id });
          onType?.(chosen);
        }}
        {...('phase' in types ? { data: types.data, ...optionsRetry(types) } : { data: types })}
      />
      {target && !isApp && <FindTarget key={type} type={type} {...target} />}
      {target && isApp && type !== 'PRD' && (
        <PickTarget key={type} type={type} {...target} disabled={disabled} />
      )}
      {type === EXTERNAL_LINK && (
        <Input
          title={isApp ? language.modSite.extURL : 'URL External'}
          placeholder={language.modSite.extUrlExample}
          keyboardType="url"
          value={link.url}
          disabled={disabled}
          onChangeText={(url) => onChange({ ...link, url })}
        />
      )}
    </>
  );
}

type TargetProps<Type> = {
  type: Type;
  target: Link['targets'][TargetType];
  onPick: (row: TargetRow) => void;
};

/** Typing without picking keeps the current target. */
function FindTarget({ type, target, onPick }: TargetProps<TargetType>) {
  const { title, ...found } = TARGETS[type];
  return (
    <FindField
      {...found}
      title={textOf(title)}
      value={target?.name ?? ''}
      textOf={nameOf}
      onPick={(row) => row && onPick(row)}
    />
  );
}

function PickTarget({ type, target, onPick, disabled }: TargetProps<AppTargetType> & { disabled?: boolean }) {
  const { title, choose, read, order } = APP_TARGETS[type];
  const [isPicking, setPicking] = useState(false);
  return (
    <>
      <InputList
        title={textOf(title)}
        placeholder={textOf(choose)}
        value={target ? { id: target.id, value: target.name } : null}
        disabled={disabled}
        onPress={() => setPicking(true)}
      />
      <MultiPick
        isVisible={isPicking}
        onClose={() => setPicking(false)}
        title={textOf(choose)}
        action={read}
        query={(search) => ({ ...order, per_page: 10, page: 1, search })}
        selected={NONE}
        onSelect={([row]) => {
          setPicking(false);
          if (row) onPick(row);
        }}
      />
    </>
  );
}

const NONE: TargetRow[] = [];

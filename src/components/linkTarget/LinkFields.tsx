import { language, textOf } from '@/languages';
import { FindField } from '../documents/FindField';
import { pickFrom } from '../forms/pickFrom';
import { Input } from '../inputs/Input';
import { InputList } from '../inputs/InputList';
import { usePagedList } from '../lists/usePagedList';
import { hasTarget, OUTSIDE, type Link, type LinkType, type TargetType } from './links';
import { nameOf, TARGETS, type TargetRow } from './targets';

type Props = {
  /** What `readLink` gives at first. */
  link: Link;
  onChange: (link: Link) => void;
  /** The kinds to choose from. */
  types: readonly LinkType[];
  /** A kind was chosen, which may also give the record its title. */
  onType?: (type: LinkType) => void;
  isTypeFixed?: boolean;
  /** For those who may only look. */
  disabled?: boolean;
  /** The shop app can't open a single product, and its targets are picked in a page of their own. */
  isApp?: boolean;
};

/** What a menu entry or a banner opens: the kind of link, and the target where the kind has one. */
export function LinkFields({ link, onChange, types, onType, isTypeFixed, disabled, isApp }: Props) {
  const { type } = link;
  const Target = isApp ? PickTarget : FindTarget;
  return (
    <>
      <InputList
        title={language.linkType}
        data={types}
        value={type ? { id: type } : null}
        disabled={disabled || isTypeFixed}
        onChange={(chosen) => {
          onChange({ ...link, type: chosen.id });
          onType?.(chosen);
        }}
      />
      {hasTarget(type) && !(isApp && type === 'PRD') && (
        <Target
          key={type}
          type={type}
          target={link.targets[type]}
          disabled={disabled}
          onPick={(row) =>
            onChange({ ...link, targets: { ...link.targets, [type]: { id: row.id, name: nameOf(row) } } })
          }
        />
      )}
      {type === OUTSIDE && (
        <Input
          title="URL External"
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

type TargetProps = {
  type: TargetType;
  target: Link['targets'][TargetType];
  onPick: (row: TargetRow) => void;
  disabled?: boolean;
};

/** A text that picks nothing leaves the target as it was. */
function FindTarget({ type, target, onPick }: TargetProps) {
  const { title, ...found } = TARGETS[type];
  return (
    <FindField
      {...found}
      title={textOf(title)}
      placeholder={language.search}
      value={target?.name ?? ''}
      textOf={nameOf}
      onPick={(row) => row && onPick(row)}
    />
  );
}

function PickTarget({ type, target, onPick, disabled }: TargetProps) {
  const { title, read, query } = TARGETS[type];
  const found = usePagedList(read, { query });
  return (
    <InputList
      {...pickFrom(found, nameOf)}
      title={textOf(title)}
      value={target ? { id: target.id, value: target.name } : null}
      disabled={disabled}
      onChange={onPick}
    />
  );
}

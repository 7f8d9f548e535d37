namespace Drellix.Game.Battle.Squad;

/// <summary>Shots that the gun's other strategies fire once more, through copies of their own. The gun's processor is needed.</summary>
public abstract class AAdditionalShots(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AWMShootStrategy(record, conditionCreator)
{
    readonly List<AWMBulletInstantStatModifier> _listMod = [];
    protected GunProcessor _gunProcessor;

    public override void Init(in ShootInputParam inputParam, AGunAnimator? gunAnimator)
    {
        base.Init(inputParam, gunAnimator);
        _gunProcessor = inputParam.processor!;
    }

    public override void FindTarget()
    {
    }

    /// <summary>Copies leave it out, since it would fire them in turn.</summary>
    public override AWMShootStrategy? Clone() => null;

    /// <summary>Made when it is first needed: the gun then has all of its strategies.</summary>
    protected WMShootStrategyWrapper CopyOfGun() => _gunProcessor.AWmShootStrategies!.Clone();

    protected static WMInstantCustomDamageMod Scale(float percent) => new(new WMStatModifierRecord(), percent);

    /// <summary>Those of the shot, and a damage of its own.</summary>
    protected List<AWMBulletInstantStatModifier> With(WMInstantCustomDamageMod damage, List<AWMBulletInstantStatModifier>? others)
    {
        _listMod.Clear();
        _listMod.Add(damage);
        if (others is not null) _listMod.AddRange(others);
        return _listMod;
    }
}

/// <summary>
/// More shots in a fan around the main one. Numbers of the row: how many, degrees of the whole fan, the damage of each in percent. Levels
/// give the damage of the main shot, and that of the others.
/// </summary>
public sealed class WMFireNAdditionShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AAdditionalShots(record, conditionCreator)
{
    readonly int _amountSpawn = record.FloatArr is [var amount, _, _, ..] ? (int)amount : 0;
    readonly float _angleTotal = record.FloatArr is [_, var angle, _, ..] ? angle : 0;
    WMInstantCustomDamageMod _customSubDamageModifier = Scale(record.FloatArr is [_, _, var scale, ..] ? scale : 100), _customMainDamageModifier = Scale(100);
    WMShootStrategyWrapper[]? _cloneWrappers;
    WMShootStrategyWrapper _mainWrapper;
    Transform[] _barrels;

    public override void ParseLevelData(float[] datas)
    {
        _customMainDamageModifier = Scale(datas[0]);
        if (datas is [_, var sub, ..]) _customSubDamageModifier = Scale(sub);
    }

    protected override void ShootProcess(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
        if (_amountSpawn < 1 || !_info.HasTarget) return;
        if (_cloneWrappers is null) MakeCopies();
        var forward = _barrel.Forward.Flat();
        float part = _angleTotal / _amountSpawn;
        for (int i = 0; i < _amountSpawn; i++)
        {
            float angle = World.Current.Random.Range(part * i, part * (i + 1)) - _angleTotal / 2;
            _barrels[i].Rotation = Heading.OfUnit(forward.Turned(angle).At(0));
            _cloneWrappers![i].Shoot(With(_customSubDamageModifier, instantStatMod), null);
        }
        _mainWrapper.Shoot(With(_customMainDamageModifier, instantStatMod), instantContactMod);
    }

    void MakeCopies()
    {
        _mainWrapper = CopyOfGun();
        _cloneWrappers = new WMShootStrategyWrapper[_amountSpawn];
        _barrels = new Transform[_amountSpawn];
        for (int i = 0; i < _amountSpawn; i++)
        {
            _barrels[i] = new SceneObject("Barrel", _barrel).Transform;
            _cloneWrappers[i] = CopyOfGun();
            _cloneWrappers[i].SetBarrelAll(_barrels[i]);
        }
    }
}

/// <summary>
/// Now and then another shot follows. Numbers of the row: one that nothing uses, its chance in percent, another one, its damage in
/// percent. Levels give the damage.
/// </summary>
public sealed class WMFireNAdditionSeqShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator)
    : AAdditionalShots(record, conditionCreator)
{
    /// <summary>Seconds after the shot.</summary>
    const float DelayShoot = 0.2f;

    readonly float _chanceShoot = record.FloatArr[1];
    WMInstantCustomDamageMod _customDamageModifier = Scale(record.FloatArr is [_, _, _, var scale, ..] ? scale : 100);
    WMShootStrategyWrapper? _cloneWrapper;

    public override void ParseLevelData(float[] datas) => _customDamageModifier = Scale(datas[0]);

    protected override void ShootProcess(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
        if (_chanceShoot >= World.Current.Random.Range(0, 100)) _gunProcessor.StartRoutine(Follow(instantStatMod, instantContactMod));
    }

    /// <summary>It ends with the vehicle's time on the field.</summary>
    IEnumerator<Wait> Follow(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
        yield return Wait.Seconds(DelayShoot);
        _cloneWrapper ??= CopyOfGun();
        _cloneWrapper.Shoot(With(_customDamageModifier, instantStatMod), instantContactMod);
    }
}

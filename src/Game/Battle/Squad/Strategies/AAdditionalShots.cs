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

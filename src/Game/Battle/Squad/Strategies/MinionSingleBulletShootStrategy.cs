/*
 * Fires one bullet at the current target, or one from each child of a preset object on the muzzle.
 * The constructor makes the preset, Init hangs it on the barrel, and ShootAt, which runs only
 * while there is a target, chooses between the two.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>One bullet, or one from each barrel of the row's preset.</summary>
public sealed class MinionSingleBulletShootStrategy : AWMAimedShootStrategy
{
    readonly SceneObject? _preset;

    public MinionSingleBulletShootStrategy(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator) : base(record, conditionCreator)
    {
        if (record.PresetPath.Length > 0) _preset = World.Current.Content.Make(record.PresetPath);
    }

    public override void Init(in ShootInputParam inputParam, AGunAnimator? gunAnimator)
    {
        base.Init(inputParam, gunAnimator);
        // With no offset of its own, the preset follows the muzzle, and its children turn with it.
        _preset?.Transform.SetParent(_barrel);
        _preset?.Transform.PlaceLocal(default, Quaternion.Identity);
    }

    public override AWMShootStrategy? Clone() => null;

    protected override void ShootAt(Transform target, in ShotMods mods)
    {
        if (_preset is null)
        {
            Fire(Param(target) with { targetPosition = target.Position }, mods);
            return;
        }
        foreach (var barrel in _preset.Transform.Children)
            Fire(Param(target) with { startPosition = barrel.Position, shootDirection = Heading.OfShot(barrel.Forward), barrel = barrel }, mods);
    }
}

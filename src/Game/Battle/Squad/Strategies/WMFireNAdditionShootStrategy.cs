/*
 * Splits a fan into equal slices and fires one copy of the gun at a random angle in each slice,
 * then one more copy for the main shot. MakeCopies builds these copies, and a barrel for each
 * slice, at the first shot that needs them; later shots turn the same barrels again.
 * ParseLevelData only swaps the two damage modifiers, so a new level needs no new copies.
 */
namespace Drellix.Game.Battle.Squad;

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
        // Ends the main shot too, and keeps the division by _amountSpawn below from meeting zero.
        if (_amountSpawn < 1 || !_info.HasTarget) return;
        if (_cloneWrappers is null) MakeCopies();
        var forward = _barrel.Forward.Flat();
        float part = _angleTotal / _amountSpawn;
        for (int i = 0; i < _amountSpawn; i++)
        {
            // With 3 shots over 60 degrees a slice is 20 wide: the second shot draws from 20 to
            // 40, and less 30 that is -10 to 10 degrees from the barrel's forward.
            float angle = World.Current.Random.Range(part * i, part * (i + 1)) - _angleTotal / 2;
            _barrels[i].Rotation = Heading.OfUnit(forward.Turned(angle).At(0));
            // The contact modifiers go to the main shot alone.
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

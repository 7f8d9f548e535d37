/*
 * Adds the row's buff to the player whenever Shoot finds the run condition filled; no target or
 * barrel is needed.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Gives the squad a buff with each shot. Numbers of the row: the buff.</summary>
public sealed class WMAddBuffOnShoot(WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator, DrellixPlayer drellixPlayer)
    : AWMShootStrategy(record, conditionCreator)
{
    public override void FindTarget()
    {
    }

    public override void SetBarrel(Transform newBarrel)
    {
    }

    public override AWMShootStrategy Clone()
    {
        var clone = new WMAddBuffOnShoot(_record, _conditionCreator, drellixPlayer);
        // The copy never goes through Init, so this gives it the condition that Shoot reads. Its
        // other inputs come from the constructor.
        clone.AlwaysRun();
        return clone;
    }

    protected override void ShootProcess(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod) =>
        drellixPlayer.AddBuff((int)_record.FloatArr[0], null, drellixPlayer);
}

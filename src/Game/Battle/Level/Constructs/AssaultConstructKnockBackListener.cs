namespace Drellix.Game.Battle.Level;

/// <summary>A body that vehicles bounce off, with the contact damage of a construct's table.</summary>
public sealed class AssaultConstructKnockBackListener : AssaultKnockBackListener
{
    [Setting] ADestroyableConstruct _construct;

    protected override void OnStarted()
    {
        base.OnStarted();
        CaughtDamage = _construct.ContactDMG;
        CaughtDamageByHpPercent = _construct.ContactDMGByPercent;
    }
}

namespace Drellix.Game.Battle.Level;

/// <summary>With the contact damage of a construct's table.</summary>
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

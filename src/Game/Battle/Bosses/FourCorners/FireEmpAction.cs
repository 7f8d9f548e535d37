namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets a pulse go, which then grows by itself.</summary>
public sealed class FireEmpAction : AInstantAction
{
    [Setting] EMPDynamicCollider _empDynamicCollider;

    protected override void Do() => _empDynamicCollider.Explode();
}

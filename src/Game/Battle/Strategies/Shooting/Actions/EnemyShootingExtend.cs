namespace Drellix.Game.Battle.Strategies;

/// <summary>Turns and fires only while the trigger holds. A volley that is interrupted loses the shots meanwhile.</summary>
public sealed class EnemyShootingExtend : AShootingAction
{
    protected override void Turn()
    {
        if (IsTriggered) base.Turn();
    }

    protected override void Release()
    {
        if (IsTriggered) base.Release();
    }
}

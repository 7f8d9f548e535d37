namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>The engine of the train. Nothing stops it but the loss of its wagons.</summary>
public sealed class LocomotiveWagon : BaseEnemy
{
    public override void TakeDamage(DamageInfo damage)
    {
    }

    public override void TakeAffectDamage(DamageInfo damage)
    {
    }

    public override void KnockOut()
    {
    }
}

namespace Drellix.Game.Battle.Units;

/// <summary>A place at which the squad's guns aim, and that nothing hurts.</summary>
public sealed class PlayerTargetPoint : BaseEnemy
{
    const int FramesUntilTargeted = 60;

    public override void TakeDamage(DamageInfo damage)
    {
    }

    public override void TakeAffectDamage(DamageInfo damage)
    {
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Later(Wait.PlayedFrames(FramesUntilTargeted), Announce);
    }

    void Announce() => FireSignal(new EnemyUntargetableSignal { baseEnemy = this, targetable = true });
}

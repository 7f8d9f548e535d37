namespace Drellix.Game.Battle.Strategies;

/// <summary>Each shot needs the trigger. The first one of its life comes late.</summary>
public sealed class EnemyShootingWithoutEnd : AShootingAction
{
    [Setting("Seconds for which its first target is spared.")] float firstDelayTimeToAttack = 1;

    float _spared;

    protected override bool IsStrict => true;

    protected override bool MayBegin()
    {
        if (_spared >= firstDelayTimeToAttack) return true;
        _spared += GameTime.StepLength;
        return false;
    }
}

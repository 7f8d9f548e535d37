namespace Drellix.Game.Battle.Bosses;

/// <summary>Hurts the squad where it lands, or only brings something there.</summary>
public sealed class Boss45A2BezierGrenade : BossGrenadeBullet
{
    [Setting("Its blast hurts.")] bool _damageOnContact;
    [Setting("It is left where it lands.")] SceneObject? _specialEffectPrefab;

    protected override void Hurt()
    {
        if (_damageOnContact) HurtSquadWithin(MathF.Sqrt(_sqrtRange + GameServices.PlayerSize));
        if (_specialEffectPrefab is not null) PoolServices.SpawnObject(_specialEffectPrefab, _bullet.Position.WithZ(0));
    }

    /// <summary>What only brings something lands without a bang.</summary>
    protected override void Resound()
    {
        if (_damageOnContact) base.Resound();
    }
}

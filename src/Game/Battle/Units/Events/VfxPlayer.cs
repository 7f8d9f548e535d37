namespace Drellix.Game.Battle.Units;

/// <summary>Plays an effect: the one that stands there, or a new one each time.</summary>
public sealed class VfxPlayer : Component
{
    [Setting] Particles _particleSystem;
    [Setting("Takes it for a template.")] bool _spawnFromPool;
    [Setting("New ones appear there; here without one.")] Transform? _target;
    [Setting("Size of new ones.")] float _scaleFactor = 1;

    public void PlayerVfx()
    {
        if (!_spawnFromPool) _particleSystem.Play();
        else PoolServices.SpawnEffect(_particleSystem.Object, (_target ?? Transform).Position, GameServices.RotIdentity, _scaleFactor);
    }
}

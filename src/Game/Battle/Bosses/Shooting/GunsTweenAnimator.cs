using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Plays the kick of its guns with each shot.</summary>
public sealed class GunsTweenAnimator : EmptyAnimator
{
    [Setting("Begin anew with each shot.")] Tween[] _animations = [];

    public override void TriggerShoot()
    {
        foreach (var kick in _animations) kick.Play();
    }
}

/// <summary>Hands each missile that leaves to the next gun.</summary>
public sealed class SequenceFireMissileAnimator : Component
{
    [Setting("In turn.", Required = true)] GunsTweenAnimator[] _gunsAnimator = [];

    int _index;

    public void OnFireMissile()
    {
        _gunsAnimator[_index].TriggerShoot();
        _index = (_index + 1) % _gunsAnimator.Length;
    }
}

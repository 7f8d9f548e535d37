namespace Drellix.Game.Battle.Units;

/// <summary>Plays the effect beside it only now and then, and not always as long, so that many of a kind do not look alike.</summary>
public sealed class ParticleRandomness : Component
{
    [Setting("Percent of the times.")] int _activeRandom = 50;
    [Setting("Seconds by which it may play longer or shorter.")] float _durationRandom;

    Particles _effect = null!;
    float _duration;

    protected override void OnCreated()
    {
        _effect = Object.Get<Particles>()!;
        _effect.PlayAtStart = false;
        _duration = _effect.Time;
    }

    protected override void OnEnabled()
    {
        if (World.LooksRandom.Range(0, 100) >= _activeRandom) return;
        _effect.Time = _duration + World.LooksRandom.Range(-_durationRandom, _durationRandom);
        _effect.Play();
    }
}

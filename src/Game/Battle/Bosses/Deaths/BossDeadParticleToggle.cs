namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets one effect after the other break out of a dying boss. Its animation calls for the next one.</summary>
public sealed class BossDeadParticleToggle : Component
{
    [Setting("Hidden at first.")] SceneObject[] _particles = [];
    [Setting("The call from which effects appear.")] int _startCountAt;
    [Setting("The picture shakes with each of them.")] bool _shakeCamera;
    [Setting] float _shakeStrength = 1;
    [Setting("Seconds.")] float _shakeTime = 0.1f;

    int _countLoop, _index;

    public void TurnOnNext()
    {
        _countLoop++;
        if (_countLoop < _startCountAt || _index >= _particles.Length) return;
        _particles[_index].Show();
        _index++;
        if (_shakeCamera) World.Shakes.Explosion(_shakeStrength, _shakeTime);
    }
}

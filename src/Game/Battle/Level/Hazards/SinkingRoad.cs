namespace Drellix.Game.Battle.Level;

/// <summary>A piece of road that cracks under the squad, goes under a moment later and comes up again. Whoever stands on it then is in the water.</summary>
public sealed class SinkingRoad : ColliderTrigger
{
    static readonly int _crack = Animator.IdOf("Crack"), _sink = Animator.IdOf("Sink"), _rise = Animator.IdOf("Rise");

    [Setting("Its body.")] Animator _animator;
    [Setting("What hurts in the water; on while the road is under.")] SceneObject _water;
    [Setting("Seconds from the first crack.")] float _crackTime = 1.4f;
    [Setting("Seconds under water.")] float _sunkTime = 5;
    [Setting("Shown as it goes under.")] SceneObject? _splash;

    bool _isMoving;

    public override void OnTrigger()
    {
        if (!_isMoving) StartRoutine(GoUnder());
    }

    protected override void OnCreated() => _water.Hide();

    IEnumerator<Wait> GoUnder()
    {
        _isMoving = true;
        _animator.SetTrigger(_crack);
        AudioManager.Play3DSfxAtTransform("road_crack", Transform);
        yield return Wait.StepSeconds(_crackTime);
        _animator.SetTrigger(_sink);
        AudioManager.Play3DSfxAtTransform("road_sink", Transform);
        if (_splash is not null) PoolServices.SpawnEffect(_splash, Transform.Position, GameServices.RotIdentity);
        _water.Show();
        yield return Wait.StepSeconds(_sunkTime);
        _water.Hide();
        _animator.SetTrigger(_rise);
        _isMoving = false;
    }
}

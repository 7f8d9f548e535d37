namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Hardens another unit while it stands. A wall closes around it once the squad is near, and falls with it. It rises anew whenever it is shown.
/// </summary>
public sealed class Boss100B2A9Dome : BaseEnemy
{
    /// <summary>No buff.</summary>
    const int None = -1;

    [Setting("Row in the table of buffs: while the dome stands. -1 for none.")] int _enableBuffID = 75;
    [Setting("Row in the table of buffs: as it falls. -1 for none.")] int _disableBuffID = 76;
    [Setting("Who gets the buffs of the dome.")] BaseEnemy? _targetAddBuff;
    [Setting("World units from the middle of the wall to the squad at which it closes.")] float _threshHoldDistance = 9.7f;
    [Setting("Seen where the wall will be.")] SceneObject? _boundaryEffect;
    [Setting("The wall.")] SceneObject _wall;
    [Setting("As the wall closes.")] Calls _onClosed = new();
    [Inject] readonly PlayerTransform _playerTransform;
    [Inject] readonly SignalBus _signals;

    bool _playerInDome, _isHardening;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _playerInDome = false;
        _boundaryEffect?.Show();
        _wall.Hide();
        // A level that is just opening hides its arena a moment later.
        if (LevelManager.Instance.State != LevelState.NotStarted) _signals.Fire(new EnemySpawnSignal { enemy = this });
        Give(_enableBuffID);
        _isHardening = true;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Fall();
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (_playerInDome || IsDestroyed()) return;
        if (!GameServices.IsInRangeWithPlayerSize(_wall.Transform.Position, _playerTransform.Squad.Position, _threshHoldDistance)) return;
        _playerInDome = true;
        _boundaryEffect?.Hide();
        _wall.Show();
        _onClosed.Run();
    }

    protected override void Die(KilledBy killedBy)
    {
        base.Die(killedBy);
        Fall();
        Object.Hide();
    }

    /// <summary>Also when the boss takes it along.</summary>
    public override void KnockOut()
    {
        base.KnockOut();
        Fall();
        Object.Hide();
    }

    void Fall()
    {
        if (!_isHardening) return;
        _isHardening = false;
        Give(_disableBuffID);
        _boundaryEffect?.Hide();
        _wall.Hide();
    }

    void Give(int buff)
    {
        if (buff != None && _targetAddBuff is { } target && target.IsAlive() && !target.IsDestroyed()) target.AddBuff(buff, null, target);
    }
}

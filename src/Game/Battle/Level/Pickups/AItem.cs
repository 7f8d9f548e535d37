namespace Drellix.Game.Battle.Level;

/// <summary>Lies on the field and flies to the squad when that comes near.</summary>
public abstract class AItem : Component, IItem
{
    /// <summary>World units from the vehicle's edge at which it is taken.</summary>
    const float TouchRange = 0.3f;

    /// <summary>Seconds: a longer wait is shortened when the item comes back to the field.</summary>
    const float LongestWait = 1.5f, ShortenedWait = 1.2f;

    [Setting("It has a range of its own.")] bool _customizable;
    [Setting("World units, if it has a range of its own.")] float _collectibleRange = 6;
    [Setting("World units a second.")] float _speed = 20;
    [Setting("Seconds before it can be drawn.")] float _collectibleThreshold = 1;
    [Inject] protected readonly DrellixPlayer _player;
    [Inject] readonly PlayerItemReceiver _playerItemReceiver;

    float _thresholdCounter;
    bool _withinRange;

    /// <summary>The squad is lost, and may come back for it.</summary>
    protected bool IsWaiting => _playerItemReceiver.IsAwaited;

    /// <summary>What collecting it does.</summary>
    public abstract void TakeEffect();

    /// <summary>Gives it a range of its own.</summary>
    public virtual void SetCustomCollectible(float newCollectible)
    {
        if (newCollectible <= 0) return;
        _customizable = true;
        _collectibleRange = newCollectible;
    }

    /// <summary>Seconds before it can be drawn; at most 3.</summary>
    public void SetCustomCollectibleThreshold(float newThreshold)
    {
        if (newThreshold is > 0 and <= 3) _collectibleThreshold = newThreshold;
    }

    /// <summary>Goes back to its pool.</summary>
    public virtual void DeSpawn() => PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);

    protected override void OnEnabled()
    {
        if (_collectibleThreshold >= LongestWait) _collectibleThreshold = ShortenedWait;
        _thresholdCounter = 0;
        _withinRange = false;
    }

    protected override void OnStep()
    {
        if (IsWaiting) return;
        if (_thresholdCounter < _collectibleThreshold)
        {
            _thresholdCounter += GameTime.StepLength;
            return;
        }
        var target = _player.Transform.Position;
        float distance = Vector3.Distance(Transform.Position, target) - GameServices.PlayerSize;
        if (!_withinRange)
        {
            _withinRange = distance <= (_customizable ? _collectibleRange : PlayerItemReceiver.Range);
            return;
        }
        Transform.Position = Vectors.Toward(Transform.Position, target, _speed * GameTime.StepLength);
        if (distance <= TouchRange) Receive();
    }

    protected void Receive()
    {
        _playerItemReceiver.ReceiveItem(this);
        DeSpawn();
    }
}

namespace Drellix.Game.App.Device;

/// <summary>
/// Saves outside battles, so that a killed program takes back next to nothing: whatever the player has got or paid a moment later,
/// as soon as his hand rests, and now and then what nobody counts, such as options. In battles it only tries once more what the disk has not
/// taken before them.
/// </summary>
public sealed class Autosave : Component
{
    /// <summary>Seconds from a change to its save, so that what follows at once comes along.</summary>
    const float ShortestWait = 0.4f;

    /// <summary>Seconds for which a busy hand puts a save off at most, and after which one that has failed is tried again.</summary>
    const float LongestWait = 3;

    /// <summary>Seconds after which a list that has moved stands still.</summary>
    const float Stillness = 0.1f;

    /// <summary>Seconds between two looks for what nobody counts.</summary>
    const float SweepInterval = 30;

    [Inject] readonly UserRecord _player;
    [Inject] readonly ILocalDataServices _store;

    /// <summary>The count of changes at the last save.</summary>
    long _saved;

    float _changedAt;

    bool IsHandBusy => World.Input.IsTouched || World.Time.RealNow - World.UI.ScrolledAt < Stillness;

    protected override void OnStarted()
    {
        _saved = _player.Other.Sequence;
        World.Streams.Interval(SweepInterval, Clock.Real).Listen(this, _ => Sweep());
    }

    protected override void OnFrame()
    {
        float now = World.Time.RealNow;
        bool isInBattle = SceneDirector.IsGamingScene(SceneDirector.CurrentSceneName), isChanged = !isInBattle && _player.Other.Sequence != _saved;
        if (!isChanged && !_store.HasFailed)
        {
            _changedAt = now;
            return;
        }
        float waited = now - _changedAt;
        if (waited < ShortestWait || waited < LongestWait && (IsHandBusy || !isChanged)) return;
        _changedAt = now;
        if (isInBattle)
        {
            _store.TryAgain();
            return;
        }
        _saved = _player.Other.Sequence;
        _store.StoreChanges();
    }

    void Sweep()
    {
        if (SceneDirector.IsGamingScene(SceneDirector.CurrentSceneName)) return;
        _store.StoreChanges();
        InsecureDataServices.SaveSoon();
    }
}

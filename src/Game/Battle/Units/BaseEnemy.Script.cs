namespace Drellix.Game.Battle.Units;

// The script. The level starts it as the unit comes into view, and stops it as it leaves.

public partial class BaseEnemy
{
    /// <summary>The buff by which drones stun.</summary>
    const int DRONE_STUN_BUFF_ID = 12;

    bool _started, _activated;
    int _stuns;

    /// <summary>Until the last of its stuns is over. Whoever else moves it waits as well.</summary>
    public bool IsStunned => !_isBoss && Buffs.Exists(static buff => buff.IsStunning);

    /// <summary>Nothing happens before the unit itself has started: whoever puts one into the level and calls only once waits a frame.</summary>
    public virtual void StartActions()
    {
        if (IsDestroyed() || _started || _acts is not { Valid: true }) return;
        _started = true;
        _acts.Begin();
    }

    public virtual void StopActions()
    {
        if (!_started || _acts is not { Valid: true }) return;
        _acts.Stop();
        _started = false;
    }

    /// <summary>Also after <see cref="ForceStopActions"/>.</summary>
    public void ForceStartActions()
    {
        if (IsDestroyed()) return;
        _started = false;
        _acts?.ForceBegin();
        StartActions();
    }

    /// <summary>It stays stopped until it is started by force, or comes back.</summary>
    public void ForceStopActions() => _acts?.ForceStop();

    public void RewindActions()
    {
        _started = false;
        _acts?.Rewind();
        StartActions();
    }

    /// <summary>Shows or hides the unit. One whose script is over stays.</summary>
    public void SetActive(bool isOn)
    {
        if (isOn && !_activated) Object.Show();
        if (!isOn && _activated && _acts is { Valid: true }) Object.Hide();
        _activated = isOn;
    }

    /// <summary>For stuns and pushes, which no boss feels.</summary>
    public virtual void Pause()
    {
        if (_isBoss || IsDestroyed()) return;
        _acts?.Pause();
        Animator?.Active(false);
    }

    public virtual void Resume()
    {
        if (_isBoss || IsStunned) return;
        if (!IsDestroyed()) _acts?.Resume();
        Animator?.Active(true);
    }

    /// <summary>It rests until the last of its stuns is over.</summary>
    public void Stun()
    {
        _stuns++;
        Pause();
    }

    public void EndStun()
    {
        _stuns--;
        if (_stuns == 0) Resume();
    }

    public void ForceEndStunBuff() => EndBuff(DRONE_STUN_BUFF_ID);

    /// <summary>Calls back each time the script is over, and at once when it is.</summary>
    public void SubscribeEnd(Action callback)
    {
        if (_acts is null) return;
        _acts.Ended += callback;
        if (_acts.IsEnded) callback();
    }
}

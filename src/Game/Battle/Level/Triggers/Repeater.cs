/*
 * Runs its on and off calls in turns through the routine Repeat. ForceStart clears the count and
 * begins anew, StartRepeat keeps the count, and ForceEnd stops the routine without running the off
 * calls.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Switches something on and off, in turns.</summary>
public sealed class Repeater : Component
{
    [Setting("Seconds before the first time.")] float _delayStart;
    [Setting("Seconds that it is on.")] float _activatedTime = 1;
    [Setting("Seconds that it is off.")] float _gapTime = 0.3f;
    [Setting("Below 0 it never ends.")] int _repeatTimes = -1;
    [Setting] bool _autoStart;
    [Setting] Calls _onActivated = new();
    [Setting] Calls _onDeActivated = new();

    /// <summary>
    /// Rounds begun, kept outside the routine so that StartRepeat can go on from it. With
    /// _repeatTimes at 3 and three rounds done, StartRepeat switches nothing until ForceEnd sets
    /// this back to 0.
    /// </summary>
    int _counter;

    /// <summary>From the beginning.</summary>
    public void ForceStart()
    {
        ForceEnd();
        StartRepeat();
    }

    /// <summary>Goes on counting.</summary>
    public void StartRepeat() => StartRoutine(Repeat());

    /// <summary>At once, in whatever state the thing is.</summary>
    public void ForceEnd()
    {
        _counter = 0;
        StopRoutines();
    }

    protected override void OnStarted()
    {
        if (_autoStart) ForceStart();
    }

    IEnumerator<Wait> Repeat()
    {
        if (_delayStart > 0) yield return Wait.Seconds(_delayStart);
        while (_repeatTimes < 0 || _counter < _repeatTimes)
        {
            _counter++;
            _onActivated.Run();
            yield return Wait.Seconds(_activatedTime);
            _onDeActivated.Run();
            if (_gapTime > 0) yield return Wait.Seconds(_gapTime);
        }
    }
}

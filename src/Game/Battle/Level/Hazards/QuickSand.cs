/*
 * Adds the slowing buff to the player at intervals while _triggered is set; the two trigger calls
 * only switch that flag, and OnStep does the rest.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Slows the squad again and again while it is in it.</summary>
public sealed class QuickSand : ColliderTrigger
{
    const int SAND_SLOW_BUFF_ID = 14;

    [Setting("Seconds from one slow to the next.")] float _addSlowBuffInterval = 0.4f;
    [Inject] readonly DrellixPlayer _player;

    bool _triggered;
    float _timeElapsed;

    public override void OnTrigger() => _triggered = true;

    public override void ExitTrigger() => _triggered = false;

    protected override void OnStep()
    {
        if (!_triggered) return;
        // Counts down, and only inside the sand, so leaving keeps what is left of the wait.
        if (_timeElapsed >= 0)
        {
            _timeElapsed -= GameTime.StepLength;
            return;
        }
        _player.AddBuff(SAND_SLOW_BUFF_ID, null, _player);
        _timeElapsed = _addSlowBuffInterval;
    }
}

/*
 * While the area is in the picture, a routine waits for the last flight to end, pauses, and starts
 * the next on _move. Leaving the picture stops only this routine; a flight under way goes on, as
 * the mover steps itself.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Starts a flight again and again while its area is in the picture.</summary>
public sealed class InCameraBezierMovement : InCameraTrigger
{
    [Setting] ABezierMovement _move;
    [Setting("Seconds before the first flight; below 0 a pause as between two.")] float _delayTime = -1;
    [Setting("Least and greatest pause, in seconds.")] Vector2 _intervalTime = new(2, 7);
    [Setting("Flights of the whole level; below 0 without end.")] int _loopTimes = -1;
    [Setting("At the start of each flight.", Names = "Sound")] string _sound = "";
    [Setting] float _volume = 1;

    public override void OnTrigger() => StartMove();

    public override void ExitTrigger() => StopRoutines();

    public void StartMove()
    {
        StopRoutines();
        StartRoutine(Fly());
    }

    IEnumerator<Wait> Fly()
    {
        // The first delay applies anew at each entry: 0 starts at once, -1 draws a pause.
        for (float pause = _delayTime < 0 ? Pause() : _delayTime; _loopTimes != 0; pause = Pause())
        {
            while (_move.IsMoving) yield return Wait.NextPlayedFrame;
            yield return Wait.Seconds(pause);
            // Counted in the field, so it outlasts the routine: of 3 flights with 2 flown, one is
            // left on return.
            if (_loopTimes > 0) _loopTimes--;
            _move.StartMove();
            if (_sound != "") AudioManager.Play2DSfx(_sound, volume: _volume);
        }
    }

    float Pause() => World.LooksRandom.Range(_intervalTime.X, _intervalTime.Y);
}

/*
 * Stops the named sound through AudioManager, within the call if _delay is 0 or less, else after
 * that many seconds.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Ends a sound that goes on by itself.</summary>
public sealed class StopSfxManually : Component
{
    [Setting(Names = "Sound", Required = true)] string _sfxPlayerNameToStop = "";
    [Setting("Seconds.")] float _delay;

    public void StopSfx()
    {
        if (_delay > 0) Later(Wait.Seconds(_delay), Stop);
        else Stop();
    }

    void Stop() => AudioManager.StopSpecificSfx(_sfxPlayerNameToStop);
}

/*
 * Counts volleys in OnVolleyFired and ends the run at _timesShoot; with the default of 2, the
 * second call ends it.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>Ends by itself after some shots or volleys.</summary>
public sealed class EnemyTimesShooting : AShootingAction
{
    [Setting("Shots or volleys of a run.")] int _timesShoot = 2;

    int _shotTimes;

    public override IEnumerable<string> Check()
    {
        foreach (var mistake in base.Check()) yield return mistake;
        if (_timesShoot < 1) yield return $"timesShoot is {_timesShoot}; a run has one shot at least.";
    }

    public override void Execute()
    {
        // Without this, a later run would end after its first volley.
        _shotTimes = 0;
        base.Execute();
    }

    protected override void OnVolleyFired()
    {
        _shotTimes++;
        if (_shotTimes >= _timesShoot) End();
    }
}

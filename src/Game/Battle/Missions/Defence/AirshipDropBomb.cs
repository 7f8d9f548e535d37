namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Drops the bombs of an airship in turn, at the rate of its table.</summary>
public sealed class AirshipDropBomb : ANormalAction
{
    [Setting("In their order.", Required = true)] AirshipBomb[] _bombs = [];
    [Setting] BaseEnemy _baseEnemy;

    float _time;
    int _activeBombIndex;

    protected override void Step()
    {
        _time += GameTime.StepLength;
        if (_time < 1 / _baseEnemy.GetEnemyRecord().FireRate) return;
        _time = 0;
        _bombs[_activeBombIndex].Drop();
        _activeBombIndex = (_activeBombIndex + 1) % _bombs.Length;
    }
}

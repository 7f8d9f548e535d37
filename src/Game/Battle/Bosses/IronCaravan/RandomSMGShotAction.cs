/*
 * Fire counts the volleys in _currentShotTimes and chooses by that count between one gun and two.
 * Step turns the guns to the squad before it hands over to the base.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>All guns follow the squad; two of them fire, any two. Every third time it is one alone, with a wedge.</summary>
public sealed class RandomSMGShotAction : AVolleyAction
{
    const int Rhythm = 3;

    [Setting] WagonSMG[] _wagonSmgs = [];
    [Setting("The interval is set here; else it comes from the table.")] bool _serialized;
    [Setting("Seconds from one shot to the next.")] float _shotInterval = 1;
    [Setting("Row in the tables of enemies and bosses with its rest.", RowOf = EnemyBlueprint.Tables)] int _enemyId = 17;
    [Inject] readonly EnemyBlueprint _enemies;

    int _currentShotTimes;

    protected override int Shots => 1;

    protected override float Delay => _serialized ? _shotInterval : _enemies[_enemyId].RestTime;

    protected override int Volleys => -1;

    protected override float FirstAfter => Delay;

    protected override void Step()
    {
        foreach (var gun in _wagonSmgs) gun.FollowSquad();
        base.Step();
    }

    protected override void Fire(int shot)
    {
        // Nothing here sets the count back, so the rhythm of 3, 6, 9 carries on from one run to
        // the next.
        _currentShotTimes++;
        int first = World.Random.Range(0, _wagonSmgs.Length);
        // A lone gun takes this way each time, as there is no second one to draw.
        if (_currentShotTimes % Rhythm == 0 || _wagonSmgs.Length == 1)
        {
            _wagonSmgs[first].Shot(WagonSMG.V_BULLET_GUN);
            return;
        }
        // An offset from 1 to the length less one never leads back to the first: of four guns, 3
        // with an offset of 2 gives 5 % 4 = 1.
        int second = (first + World.Random.Range(1, _wagonSmgs.Length)) % _wagonSmgs.Length;
        _wagonSmgs[first].Shot(WagonSMG.FOUR_BULLET_GUN);
        _wagonSmgs[second].Shot(WagonSMG.FOUR_BULLET_GUN);
    }
}

/*
 * Raises a bunker model, sends out its units one by one and lowers the model again. StartSpawn
 * runs the routine Open, which calls SendNext until _currentSpawned reaches the total of all
 * kinds. Each unit comes from Reinforcements.Bring, climbs by a tween, and is announced to the
 * battle only at the top.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>A bunker that rises out of the ground, lets its garrison climb out, and sinks back.</summary>
public sealed class Shelter : Component, IChecked
{
    [Setting("What rises.")] Transform _shelterModel;
    [Setting("Its depth while it stands.")] float _origin;
    [Setting("Its depth while it is gone.")] float _depth = 5;
    [Setting("Seconds to rise or to sink.")] float _duration = 1;
    [Setting("World units around the exit in which the garrison spreads.")] float _randomRangeSpawn = 2;
    [Setting("The depth from which each one climbs.")] float _fromHeight = 3;
    [Setting("Seconds of the climb.")] float _time = 1.3f;
    [Setting("The exit.")] Transform _spawnPosition;
    [Setting("The kinds of unit, in order.", Required = true)] SceneObject[] _enemiesToSpawn = [];
    [Setting("How many there are of each kind.", Required = true)] int[] _numbersEnemy = [];
    [Setting("Seconds between two units.")] float _delayBetween = 0.3f;
    [Setting("The depth of the ground.")] float _surfaceHeight;
    [Inject] readonly SignalBus _signalBus;

    int _currentSpawned;

    public int TotalEnemy => _numbersEnemy.Sum();

    public IEnumerable<string> Check()
    {
        if (_enemiesToSpawn.Length != _numbersEnemy.Length)
            yield return $"{_enemiesToSpawn.Length} kinds of unit have {_numbersEnemy.Length} numbers; each needs one.";
    }

    /// <summary>The garrison comes out once. Later the shelter only shows itself.</summary>
    public void StartSpawn() => StartRoutine(Open());

    protected override void OnCreated()
    {
        // The rise is a tween from wherever the model is, so it has to begin at its depth.
        _shelterModel.LocalPosition = _shelterModel.LocalPosition.WithZ(_depth);
        _shelterModel.Object.Hide();
    }

    IEnumerator<Wait> Open()
    {
        _shelterModel.Object.Show();
        _shelterModel.MoveLocalTo(Axis.Z, _origin, _duration).WithEase(Ease.Linear);
        yield return Wait.Seconds(_duration + _delayBetween);
        // The count is kept between runs, which is why a later opening finds nobody left to send.
        while (_currentSpawned < TotalEnemy)
        {
            SendNext();
            yield return Wait.Seconds(_delayBetween);
        }
        // The last unit needs this long to climb; the shelter sinks only after that.
        yield return Wait.Seconds(_time);
        _shelterModel.MoveLocalTo(Axis.Z, _depth, _duration).WithEase(Ease.Linear);
        yield return Wait.Seconds(_duration);
        _shelterModel.Object.Hide();
    }

    void SendNext()
    {
        // Finds the kind by running totals. With the numbers 2 and 3, counts 0 and 1 give the
        // first kind and 2 to 4 the second; a kind with number 0 is passed over. Open calls this
        // only while the count is below the total, which keeps the index inside the list.
        int kind = 0, upTo = _numbersEnemy[0];
        while (_currentSpawned >= upTo) upTo += _numbersEnemy[++kind];
        _currentSpawned++;
        var place = _spawnPosition.Position.Flat() + World.Random.InDisc() * _randomRangeSpawn;
        // The unit gets no parent here, so it does not move with the model.
        var unit = Reinforcements.Bring(_enemiesToSpawn[kind], place.At(_fromHeight));
        // Until the climb is complete the unit's collider and path agent stay off.
        unit.Transform.MoveTo(Axis.Z, _surfaceHeight, _time).OnComplete(() => Reinforcements.Announce(unit, _signalBus));
    }
}

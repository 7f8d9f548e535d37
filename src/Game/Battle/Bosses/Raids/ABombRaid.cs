namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Drops bombs from high above. Those that wait for it go off one after the other, in any order, when an heir says so. A raid that is cut
/// short takes them away.
/// </summary>
public abstract class ABombRaid : ARoutineAction, IChecked
{
    [Setting("Template of the bombs.", Required = true)] SceneObject _missilePrefab;
    [Setting("World units above the ground.")] float _spawnFromHeight = 30;
    [Setting("Seconds from one blast to the next.")] float _delayBetweenBombExplode = 0.07f;

    List<Held<RemoteExplodeBomb>> _waiting = [];

    /// <summary>More bombs are still to come: the blasts wait for them.</summary>
    protected virtual bool IsLaying => false;

    /// <summary>They go off as they were laid.</summary>
    protected virtual bool IsInOrder => false;

    public IEnumerable<string> Check()
    {
        if (_missilePrefab.Get<DrellixBullet>() is null) yield return $"\"{_missilePrefab.Name}\" is no DrellixBullet.";
    }

    protected SceneObject Drop(Vector3 place)
    {
        var bomb = PoolServices.SpawnAtBulletPool(_missilePrefab, place - Vector3.UnitZ * _spawnFromHeight).Object;
        bomb.Get<DrellixBullet>()?.SetActive(true);
        if (bomb.Get<RemoteExplodeBomb>() is { } waiting) _waiting.Add(new Held<RemoteExplodeBomb>(waiting));
        return bomb;
    }

    /// <summary>Drops one bomb on each place.</summary>
    protected IEnumerator<Wait> DropAll(Vector3[] places, float delay)
    {
        foreach (var place in places)
        {
            Drop(place);
            yield return Wait.StepSeconds(delay);
        }
    }

    protected IEnumerator<Wait> SetOff() => SetOff(_waiting, 0);

    /// <summary>For a raid that ends before its blasts: they go on with somebody else.</summary>
    protected void SetOffLater(Component keeper, float seconds)
    {
        keeper.StartRoutine(SetOff(_waiting, seconds));
        _waiting = [];
    }

    protected override void OnStopped()
    {
        foreach (var bomb in _waiting)
            if (bomb.Value is { Object.IsActive: true } left) BulletServices.Burst(left.Transform);
        _waiting.Clear();
    }

    /// <summary>Some may have gone already, with all shots, and fall for another raid.</summary>
    IEnumerator<Wait> SetOff(List<Held<RemoteExplodeBomb>> bombs, float delay)
    {
        yield return Wait.StepSeconds(delay);
        while (bombs.Count > 0 || IsLaying)
        {
            if (bombs.Count == 0)
            {
                yield return Wait.Step;
                continue;
            }
            int next = IsInOrder ? 0 : World.Random.Range(0, bombs.Count);
            var bomb = bombs[next].Value;
            bombs.RemoveAt(next);
            if (bomb is not { Object.IsActive: true }) continue;
            bomb.Explode();
            yield return Wait.StepSeconds(_delayBetweenBombExplode);
        }
    }
}

namespace Drellix.Game.Battle.Bosses;

/// <summary>Missiles leave for the sky, from one barrel after the other. They are only to be seen; what comes down is up to a raid.</summary>
public sealed class FireMissileToSkyAction : AVolleyAction
{
    [Setting("Template of what leaves.")] SceneObject _missilePrefab;
    [Setting("The tubes, which fire in turn.", Required = true)] Transform[] _barrel = [];
    [Setting("How many missiles leave.")] int _totalMissile = 5;
    [Setting("Seconds before each missile.")] float _delayBetween = 0.07f;
    [Setting("At a barrel that fires.", PlaysOnce = true)] SceneObject? _fireParticle;
    [Setting("With each missile.")] Calls _onFireEvent = new();

    /// <summary>The next salvo goes on with it.</summary>
    int _selectedBarrelIndex;

    protected override int Shots => _totalMissile;

    protected override float Delay => _delayBetween;

    protected override float FirstAfter => _delayBetween;

    protected override void Fire(int shot)
    {
        var barrel = _barrel[_selectedBarrelIndex];
        _selectedBarrelIndex = (_selectedBarrelIndex + 1) % _barrel.Length;
        PoolServices.SpawnObject(_missilePrefab, barrel.Position, barrel.Rotation);
        if (_fireParticle is not null) PoolServices.SpawnEffect(_fireParticle, barrel.Position, barrel.Rotation);
        _onFireEvent.Run();
    }
}

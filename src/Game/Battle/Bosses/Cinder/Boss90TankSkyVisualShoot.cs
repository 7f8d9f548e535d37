/*
 * Sends a volley of rockets up from a row of muzzles, purely as a show. The base class asks for
 * the count and the pauses through the overridden properties and calls Fire for each shot. Fire
 * takes a rocket from the pool, and VisualSkyRocket flies it from there.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Fires rockets into the sky, for all to see what will come down.</summary>
public sealed class Boss90TankSkyVisualShoot : AVolleyAction, IChecked
{
    [Setting("Where the shots leave, one after the other.", Required = true)] Transform[] _barrel = [];
    [Setting("A place ahead of each.", Required = true)] Transform[] _barrelForward = [];
    [Setting("Template of the rockets.")] SceneObject _visualPrefab;
    [Setting("Seconds between two rockets.")] float _fireRate = 0.2f;
    [Setting("Rockets.")] int _shootTimes = 7;
    [Setting("At each rocket.")] Calls _onFireEvent = new();

    protected override int Shots => _shootTimes;

    protected override float Delay => _fireRate;

    protected override float FirstAfter => _fireRate;

    public IEnumerable<string> Check()
    {
        if (_visualPrefab.Get<VisualSkyRocket>() is null) yield return $"\"{_visualPrefab.Name}\" is no VisualSkyRocket.";
        if (_barrel.Length != _barrelForward.Length) yield return $"{_barrel.Length} muzzles have {_barrelForward.Length} places ahead; each has its own.";
    }

    protected override void Fire(int shot)
    {
        // The muzzles take turns: with 3 of them, shots 0 to 6 leave from 0, 1, 2, 0, 1, 2, 0.
        // This needs at least one muzzle.
        int tube = shot % _barrel.Length;
        var rocket = PoolServices.SpawnObject(_visualPrefab, _barrel[tube].Position).Object.Get<VisualSkyRocket>();
        rocket?.SetUpVisualShoot(_barrel[tube], _barrelForward[tube]);
        _onFireEvent.Run();
    }
}

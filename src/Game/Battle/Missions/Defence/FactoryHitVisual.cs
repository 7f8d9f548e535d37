/*
 * Answers each FactoryHealthChangeSignal in two ways. It opens the holes that the new health calls
 * for; then, unless a flash is still running, it finds the enemy nearest to the factory and starts
 * Flash on the building nearest to that enemy. Flash and Dye read the building from _hit, which
 * must not change before the flash is over; _isFlashing sees to that.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Shows on the factory itself that it is hit: the building next to the attackers flashes, and its roofs break open as health falls.</summary>
public sealed class FactoryHitVisual : Component
{
    [Setting("Each flashes while it stands.")] Transform[] _buildings = [];
    [Setting("On the building that is hit.", PlaysOnce = true)] SceneObject _hitEffect;
    [Setting("World units from the middle of a building to its effect.")] Vector3 _effectShift = new(0, 0, -2.8f);
    [Setting("Seconds of a flash.")] float _flashTime = 0.1f;
    [Setting("Seconds until the next one.")] float _pause = 0.25f;
    [Setting("They open one after the other.")] SceneObject[] _holes = [];
    [Setting("Share of health at which the first hole opens.")] float _firstHole = 0.97f;
    [Setting("From one hole to the next.")] float _gap = 0.07f;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>
    /// In the order of _buildings, so that _hit serves for both.
    /// </summary>
    List<Mesh>[] _looks = [];
    Routine? _flash;
    int _hit, _openHoles;
    bool _isFlashing;

    protected override void OnCreated()
    {
        _looks = [.. _buildings.Select(static building => building.Object.GetAllBelow<Mesh>(withInactive: true))];
        foreach (var hole in _holes) hole.Hide();
        _signalBus.Subscribe<FactoryHealthChangeSignal>(OnHealthChange);
    }

    void OnHealthChange(FactoryHealthChangeSignal signal)
    {
        // Hole n, from 0, opens below _firstHole - n * _gap, and one blow can open several: health
        // of 0.85 is below 0.97 and 0.90 but not 0.83, so two are open. They do not close again.
        for (; _openHoles < _holes.Length && signal.healthPercent < _firstHole - _openHoles * _gap; _openHoles++) _holes[_openHoles].Show();
        if (_isFlashing) return;
        var attacker = LevelManager.Instance.GetNearestAliveEnemyFromPoint(Transform.Position);
        // Without an enemy, the building nearest to this object's own position is taken.
        _hit = Nearest((attacker ?? Transform).Position);
        if (_hit < 0) return;
        _flash ??= PrepareRoutine(Flash());
        _flash.Start();
    }

    int Nearest(Vector3 place)
    {
        int nearest = -1;
        float least = float.PositiveInfinity;
        for (int i = 0; i < _buildings.Length; i++)
        {
            float distance = (_buildings[i].Position - place).Flat().LengthSquared();
            // Buildings that are no longer active are passed over. If none is left the result
            // stays -1, and there is no flash.
            if (distance >= least || !_buildings[i].Object.IsActive) continue;
            (nearest, least) = (i, distance);
        }
        return nearest;
    }

    IEnumerable<Wait> Flash()
    {
        _isFlashing = true;
        PoolServices.SpawnEffect(_hitEffect, _buildings[_hit].Position + _effectShift, GameServices.RotIdentity);
        Dye(GameServices.HitColor, 2);
        yield return Wait.Seconds(_flashTime);
        // White at brightness 1 is the resting colour, whatever the mesh had before.
        Dye(Colour.White, 1);
        // The flag stays set through the pause, so that quick hits show as separate flashes: 0.1
        // and 0.25 seconds keep their starts about 0.35 apart.
        yield return Wait.Seconds(_pause);
        _isFlashing = false;
    }

    void Dye(Colour colour, float brightness)
    {
        foreach (var look in _looks[_hit]) look.Material.Colour = new Colour(colour.R * brightness, colour.G * brightness, colour.B * brightness);
    }
}

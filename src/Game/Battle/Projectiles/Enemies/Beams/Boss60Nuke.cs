/*
 * Enabling it starts Work, which shows the mark, waits, grows the pillar, holds it and then
 * despawns the object. Work sets _range through Grow, and OnStep compares the squad's distance
 * with it in each physics step. While _range is 0, during the warning, nobody is burnt.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A pillar of light that stands on its mark after a warning, grows, and burns whoever is in it.</summary>
public sealed class Boss60Nuke : AEnemyBeam
{
    [Setting("The mark.")] SceneObject _indicator;
    [Setting("Seconds of the warning.")] float _indicatorDuration = 1;
    [Setting("World units: its reach at first.")] float _smallRange = 1;
    [Setting("World units: its reach at last.")] float _bigRange = 2;
    [Setting("Seconds in which it grows.")] float _transitionDuration = 3;
    [Setting("Seconds for which it stays.")] float _bigRangeDuration = 4;
    [Setting("What is seen of it.")] Transform _lightPillar;
    [Setting("Its size at first and at last.")] float _lightPillarStartSize = 1, _lightPillarEndSize = 1.5f;
    [Setting] Calls _onEnableEvent = new(), _onDespawnEvent = new();
    [Inject] readonly PlayerCombat _playerCombat;

    float _range;

    public void ForceEnd() => PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);

    protected override void OnEnabled()
    {
        _range = 0;
        _indicator.Show();
        _lightPillar.Object.Hide();
        StartRoutine(Work());
    }

    /// <summary>
    /// Clears the wait for the next hit, so that a reused one hurts at once.
    /// </summary>
    protected override void OnDisabled() => Burn(null);

    protected override void OnStep() => Burn(IsSquadInside() ? _playerCombat : null);

    IEnumerator<Wait> Work()
    {
        yield return Wait.StepSeconds(_indicatorDuration);
        _indicator.Hide();
        _lightPillar.Object.Show();
        _onEnableEvent.Run();
        // Grows in physics steps: by default, after 1.5 of 3 seconds the share is 0.5 and the
        // range 1.5.
        for (float time = 0; time < _transitionDuration; time += GameTime.StepLength)
        {
            Grow(time / _transitionDuration);
            yield return Wait.Step;
        }
        // The loop stops short of the full share, so the final size is set here. With a duration
        // of zero the loop is skipped, and this alone sets it.
        Grow(1);
        yield return Wait.StepSeconds(_bigRangeDuration);
        _onDespawnEvent.Run();
        ForceEnd();
    }

    void Grow(float share)
    {
        _range = float.Lerp(_smallRange, _bigRange, share);
        _lightPillar.LocalScale = new Vector3(float.Lerp(_lightPillarStartSize, _lightPillarEndSize, share));
    }

    bool IsSquadInside()
    {
        const float Size = GameServices.PlayerSize;
        // Compares squares, which spares a root. The squad is inside up to the root of range² +
        // size²: a range of 2 and a size of 0.5 would reach about 2.06.
        return _range > 0 && Vector3.DistanceSquared(Transform.Position, _playerCombat.Transform.Position) - Size * Size <= _range * _range;
    }
}

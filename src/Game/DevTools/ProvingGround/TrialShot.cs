/*
 * Moves by a fixed way each step and goes back to TrialGun's pool when its time is up or it
 * touches something. Fly sets both the way and the time left, so a shot taken from the pool needs
 * a new call to it.
 */
namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Flies straight until it meets something or its time is over.</summary>
public sealed class TrialShot : Component
{
    [Setting] int _damage = 10;
    [Setting("Share of the damage by which it varies.")] float _vary;
    [Setting("Percent of hits that do more than twice as much.")] float _critical;
    [Setting("Seconds.")] float _life = 5;
    [Setting("Seen where it ends at something.")] SceneObject? _hit;

    Visual? _look;
    Vector3 _way;
    float _left;

    /// <param name="velocity">World units a second.</param>
    public void Fly(Vector2 velocity) => (_way, _left) = ((velocity * GameTime.StepLength).At(0), _life);

    protected override void OnCreated() => _look = Object.GetBelow<Visual>(withInactive: true);

    protected override void OnStep()
    {
        // On the step that uses up the time it ends without moving.
        if ((_left -= GameTime.StepLength) <= 0) End();
        else Transform.Position += _way;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        // A target that is already down takes no damage, but the shot still ends at it.
        if (contact.Other.Object.GetAbove<ITrialTarget>() is { IsDown: false } target)
        {
            bool isCritical = World.Random.Percent() < _critical;
            // The cast drops the fraction: 10 damage at a factor of 1.1 gives 11, and a critical
            // hit 26.4, so 26.
            target.Hurt((int)(_damage * World.Random.Range(1 - _vary, 1 + _vary) * (isCritical ? 2.4f : 1)), Transform.Position, isCritical);
        }
        if (_hit is not null && _look is { IsInView: true }) PoolServices.SpawnEffect(_hit, Transform.Position, Rotations.OnMapUp);
        End();
    }

    void End() => TrialGun.Shots(World).Return(Object);
}

/*
 * Looks for a wall ahead before each move and, if there is one, turns away instead of moving on,
 * until its leaps are used up. When it splits in the second phase, OnSplit joins the first four
 * children by two bolts of lightning.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Leaps off walls. Later in the fight lightning joins its four children in pairs.</summary>
public sealed class Boss75EnemyStopSpawnableBullet : EnemyStopSpawnableBullet
{
    /// <summary>World units from which it sees a wall.</summary>
    const float Sight = 1;

    const int Linked = 4;

    [Setting("Seconds by which all splits over its time come later.")] float _delaySpawnTime = 2;
    [Setting("Most leaps.")] int _bounceTimes = 100;
    [Setting("Layers off which it leaps, as a mask.")] int _layerAllowBounce = 1 << Layers.Obstacle;
    [Setting("Lightning joins its children.")] bool _phase2;
    [Setting("Template of the lightning.")] SceneObject? _lightingPrefab;

    int _countBounce;

    protected override float FirstSpawnDelay => _delaySpawnTime;

    public override void UpdateMove(float deltaTime)
    {
        // Bounce comes last because it turns the bullet and counts a leap; the tests before it
        // must rule that out first. In the step of a leap the usual move is left out.
        if (_shooting && !IsPausing && _countBounce < _bounceTimes && Bounce()) Stay(deltaTime);
        else base.UpdateMove(deltaTime);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // A bullet that is used again gets all its leaps back.
        _countBounce = 0;
    }

    protected override void OnSplit(List<VlyBullet> children)
    {
        if (!_phase2 || _lightingPrefab is null || children.Count < Linked) return;
        // By chance the pairs are 0-1 and 2-3, or 0-3 and 2-1. Either way each of the four has one
        // partner.
        bool isCrossed = World.Random.Range(0, 2) == 1;
        Link(children[0], children[isCrossed ? 3 : 1]);
        Link(children[2], children[isCrossed ? 1 : 3]);
    }

    void Link(VlyBullet from, VlyBullet to) =>
        PoolServices.SpawnObject(_lightingPrefab!, Transform.Position).Object.Get<LightningOnActiveTarget>()?.SetUpPoints(from.Transform, to.Transform);

    bool Bounce()
    {
        var heading = Transform.Up.Flat();
        if (!World.Physics.Ray(Transform.Position.Flat(), heading, Sight, _layerAllowBounce, out var wall)) return false;
        // Mirrors the heading at the wall: (0.6, 0.8) against a normal of (-1, 0) becomes (-0.6,
        // 0.8).
        Transform.Rotation = Heading.OfShot(Vector2.Reflect(heading, wall.Normal).At(0));
        _countBounce++;
        return true;
    }
}

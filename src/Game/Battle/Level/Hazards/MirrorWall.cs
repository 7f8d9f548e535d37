namespace Drellix.Game.Battle.Level;

/// <summary>Throws back the shots of both sides. Its front is its upward axis, and its back does the same.</summary>
public sealed class MirrorWall : Component
{
    /// <summary>World units up and down the road in which it works.</summary>
    const float Awake = 34;

    /// <summary>Fast shots must not get through between two steps.</summary>
    const float Depth = 1;

    [Setting("World units.")] float _length = 4.4f;
    [Setting("Where a shot bounces.")] SceneObject? _ping;
    [Inject] readonly PlayerTransform _playerTransform;

    readonly CastHit[] _hits = new CastHit[16];

    protected override void OnStep()
    {
        var here = Transform.Position.Flat();
        if (MathF.Abs(_playerTransform.Squad.Position.Y - here.Y) > Awake) return;
        var normal = Transform.Up.Flat().Normal();
        int count = World.Physics.BoxCast(here, new Vector2(_length, Depth), Angles.FromUp(normal), default, 0, Layers.Shots, _hits);
        for (int i = 0; i < count; i++) Throw(_hits[i].Collider, here, normal);
    }

    /// <summary>Only what flies towards the glass.</summary>
    void Throw(Collider shot, Vector2 here, Vector2 normal)
    {
        var way = shot.Transform.Up.Flat();
        float towards = Vector2.Dot(way, normal), side = Vector2.Dot(shot.Transform.Position.Flat() - here, normal);
        if (towards * side >= 0) return;
        var back = way - 2 * towards * normal;
        if (shot.Object.GetAbove<AWMPlayerBullet>() is { } own) own.Redirect(back);
        else if (shot.Object.GetAbove<VlyBullet>() is { } bullet)
        {
            bullet.MAngle = Angles.FromUp(back);
            bullet.Transform.Rotation = Heading.OfShot(bullet.MAngle);
        }
        else return;
        if (_ping is not null) PoolServices.SpawnEffect(_ping, shot.Transform.Position, GameServices.RotIdentity);
    }
}

namespace Drellix.Game.Battle.Units;

/// <summary>Draws a trail behind something that falls. When this is switched off, the trail ends by itself where it was.</summary>
public sealed class SmokeTrailSpawner : Component
{
    [Setting("The trail, a template.")] TransformFollower _particleSystem;
    [Setting("What it comes from.")] Transform _pivotToFollow;

    /// <summary>The trail may be over long before, and then follow somebody else.</summary>
    Held<TransformFollower> _follower;

    public void Spawn()
    {
        var trail = PoolServices.SpawnEffect(_particleSystem.Object, _pivotToFollow.Position, GameServices.RotIdentity).Object.Get<TransformFollower>()!;
        trail.Follow(_pivotToFollow);
        _follower = new Held<TransformFollower>(trail);
    }

    protected override void OnDisabled() => _follower.Value?.Release();
}

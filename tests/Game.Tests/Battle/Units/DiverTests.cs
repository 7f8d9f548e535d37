/*
 * Tests that a diver stays sunk and untouchable until the squad is near, in his first life and
 * again after the pool returns him. Come spawns him at a distance ahead and announces him by
 * signal, and LurksFor checks him frame by frame.
 */
namespace Drellix.Game.Tests.Battle.Units;

public sealed class DiverTests : IDisposable
{
    readonly BattleRun _battle = new();

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void A_diver_lurks_below_from_the_first_frame_of_each_life_until_the_squad_is_near()
    {
        var first = Come(40);
        LurksFor(30, first);
        // Moved from 40 units to 6, which has to bring him up and switch his collider on.
        first.Transform.Position = _battle.Squad.Transform.Position + new Vector3(0, 6, 0);
        _battle.RunUntil(() => first.Get<Collider>()!.Enabled);
        first.TakeDamageByHealthPercent(100, KilledBy.PlayerShot, WMGunType.Neutral);
        _battle.RunUntil(() => !first.Object.IsActive);

        var second = Come(40);
        // Proves that the second life is a reused diver, whose state from the first could have
        // remained.
        Assert.Same(first, second);
        LurksFor(30, second);
        second.Transform.Position = _battle.Squad.Transform.Position + new Vector3(0, 6, 0);
        _battle.RunUntil(() => second.Get<Collider>()!.Enabled);
    }

    /// <summary>That takes him off the level's lists while it wakes all who are on them.</summary>
    [Fact]
    public void A_diver_who_was_just_coming_up_goes_below_again_when_the_next_vehicle_comes()
    {
        var diver = Come(6);
        // He must be on the list before the signal, or his absence afterwards would prove nothing.
        _battle.RunUntil(() => _battle.Level.OnScreenEnemies.Contains(diver));
        diver.StopActions();
        _battle.Signals.Fire<PlayerRespawnSignal>();
        Assert.DoesNotContain(diver, _battle.Level.OnScreenEnemies);
    }

    BaseEnemy Come(float ahead)
    {
        var place = _battle.Squad.Transform.Position + new Vector3(0, ahead, 0);
        var diver = PoolServices.SpawnEnemy(_battle.World.Content.Template("Diver")!, place).Object.Get<BaseEnemy>()!;
        _battle.Signals.Fire(new EnemySpawnSignal { enemy = diver });
        return diver;
    }

    void LurksFor(int frames, BaseEnemy diver)
    {
        var body = diver.Transform.FindDeep("RotateBody")!;
        for (int i = 0; i < frames; i++)
        {
            // The check comes before the frame is run, so pass 0 sees him as he was spawned.
            Assert.True(body.LocalPosition.Z > 1, $"It is seen in frame {i}.");
            Assert.False(diver.Get<Collider>()!.Enabled);
            _battle.World.Loop.Frames(1);
        }
    }
}

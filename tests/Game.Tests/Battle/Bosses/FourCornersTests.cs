/*
 * Checks where the boss's bombs and corner guns strike, and that guns and beams stop with the
 * squad or with him. Two tests switch the guns on directly through CornerGunManager; the others
 * hurt him to the phase that uses the attack. Where old shots would blur the result, they are
 * cleared first.
 */
using static Drellix.Game.Tests.Battle.Bosses.BossFightTests;

namespace Drellix.Game.Tests.Battle.Bosses;

public sealed class FourCornersTests() : BegunFight(49, "Four Corners")
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void His_bombs_spare_the_marked_place(bool isThere)
    {
        HurtTo(_battle, _boss, 0.6f);
        _battle.RunUntil(() => _battle.World.Scenes.FindFirst<RemoteExplodeBomb>() is not null, 15);
        var safe = _battle.World.Scenes.FindFirst<DropMissileAreaWithException>()!.Safe;
        var squad = _battle.World.Scenes.FindFirst<PlayerCombat>()!;
        // The other place is the safe one mirrored at X 10: 6 becomes 14. The health is read after
        // the move, so earlier harm does not count.
        _battle.Squad.Transform.Position = isThere ? safe : safe with { X = 20 - safe.X };
        _battle.Run(0.1f);
        float before = squad.Health;
        _battle.RunUntil(() => _battle.World.Scenes.FindFirst<RemoteExplodeBomb>() is null, 8);
        // Works both ways: in the safe place the health must be untouched, in the other it must
        // have changed.
        Assert.Equal(isThere, squad.Health == before);
    }

    [Fact]
    public void His_guns_fire_at_the_decoy_that_they_look_at()
    {
        var decoy = new SceneObject("Decoy", _battle.Level.Transform).Transform;
        decoy.Position = _boss.Transform.Position + new Vector3(0, 12, 0);
        // Replaces the target in the scene's container, so the guns aim at the decoy while the
        // squad stays where it is.
        _battle.World.Scenes.Active.Container.Resolve<PlayerTransform>().SetValue(decoy);
        _battle.World.Scenes.FindFirst<CornerGunManager>()!.ActiveShotGun14();
        _battle.Run(0.6f);
        // Clears what was fired during the first 0.6 seconds, so the bar measured below comes from
        // a later shot.
        BulletServices.EndEnemyShots();
        _battle.RunUntil(() => Bar() is not null, 2);
        var bullet = Bar()!.Transform;
        // A dot product above 0.99 allows about 8 degrees between the bar's direction and the way
        // to the decoy.
        Assert.True(Vector2.Dot(bullet.Up.Flat(), (decoy.Position - bullet.Position).Flat().Normal()) > 0.99f);

        EnemyBulletBaseVly? Bar() => _battle.World.Scenes.FindAll<EnemyBulletBaseVly>().Find(static shot => shot.Object.Name.StartsWith("FourCornersBar"));
    }

    /// <summary>The result comes a moment later.</summary>
    [Fact]
    public void His_guns_and_crossed_beams_end_with_the_squad()
    {
        var guns = _battle.World.Scenes.FindFirst<CornerGunManager>()!;
        guns.ActiveShotgun();
        guns.ActiveXLaserGun();
        _battle.RunUntil(() => _battle.World.Scenes.FindFirst<PersistLaserWithCharge>() is not null, 4);
        _battle.Level.State = LevelState.Defeat;
        _battle.Run(0.1f);
        Assert.Null(_battle.World.Scenes.FindFirst<PersistLaserWithCharge>());
        // Shots already in flight are removed by hand, so a count of zero two seconds later shows
        // that the guns fired no more.
        BulletServices.EndEnemyShots();
        _battle.Run(2);
        Assert.Equal(0, VlyBulletManager.Instance.Count);
    }

    [Fact]
    public void His_beams_and_guns_end_with_him()
    {
        HurtTo(_battle, _boss, 0.3f);
        _battle.RunUntil(() => _battle.World.Scenes.FindFirst<PersistLaserWithCharge>() is not null, 8);
        _battle.RunUntil(() => VlyBulletManager.Instance.Count > 0, 8);
        // No shots are cleared by hand here: his death has to take away both the beam and the
        // bullets that the two waits made sure of.
        Kill(_boss);
        _battle.Run(2);
        Assert.Null(_battle.World.Scenes.FindFirst<PersistLaserWithCharge>());
        Assert.Equal(0, VlyBulletManager.Instance.Count);
    }
}

/*
 * Checks that a stamp is announced in time and that a row of charges does not outlast its phase.
 * The base class brings the fight to its start and supplies _battle and _boss.
 */
using static Drellix.Game.Tests.Battle.Bosses.BossFightTests;

namespace Drellix.Game.Tests.Battle.Bosses;

public sealed class DraughtsmanTests : BegunFight
{
    public DraughtsmanTests() : base(64, "Draughtsman") => _battle.Protect();

    [Fact]
    public void One_sees_where_he_stamps_before_he_does()
    {
        _battle.RunUntil(() => _battle.World.Scenes.FindFirst<ExplodeBombWithTargetPad>() is not null, 8);
        _battle.Run(0.8f);
        Assert.NotNull(_battle.World.Scenes.FindFirst<ExplodeBombWithTargetPad>());
    }

    /// <summary>They come out one after the other.</summary>
    [Fact]
    public void The_charges_of_a_row_end_with_its_phase()
    {
        HurtTo(_battle, _boss, 0.6f);
        _battle.RunUntil(() => _battle.World.Scenes.FindFirst<Boss65ExplodeStandBullet>() is not null, 20);
        // Strikes while a charge is standing, so the charge has to be cleared away within half a
        // second.
        _boss.TakeDamageByHealthPercent(20, KilledBy.PlayerShot, WMGunType.Neutral);
        _battle.Run(0.5f);
        Assert.Null(_battle.World.Scenes.FindFirst<Boss65ExplodeStandBullet>());
    }
}

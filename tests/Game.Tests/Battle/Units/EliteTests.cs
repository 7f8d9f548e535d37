/*
 * Puts elite units a few units above the squad and watches the object named Gold below them, which
 * has to glow before their special shot and go out after it. GlowOf finds the glow and HasFired
 * tells from the names of active bullets when the shot has come. The constructor calls HoldFire
 * before each case.
 */
namespace Drellix.Game.Tests.Battle.Units;

public sealed class EliteTests : IDisposable
{
    /// <summary>Seconds that a player needs to see a warning and to leave.</summary>
    const float Fair = 0.5f;

    readonly BattleRun _battle = new();

    public EliteTests() => _battle.HoldFire();

    public void Dispose() => _battle.Dispose();

    [Theory]
    [InlineData("EliteRifleman")]
    [InlineData("EliteGunner")]
    [InlineData("EliteScatterer")]
    [InlineData("EliteFrostGunner")]
    [InlineData("CrownGuard")]
    [InlineData("EliteStrafer")]
    [InlineData("EliteForkTank", "EliteForkTankPellet")]
    [InlineData("EliteWatchtower")]
    public void A_golden_glow_comes_before_the_trick(string elite, string? bullet = null)
    {
        var squad = _battle.Squad.Transform.Position;
        // Fetched before the fight starts, while the glow may still be off; hence GlowOf also
        // searches inactive objects.
        var glow = GlowOf(_battle.Put(elite, squad.X, squad.Y + 7));
        float glowing = 0, longest = 0;
        _battle.RunUntil(() =>
        {
            // Adds a sixtieth of a second for each check and starts again at zero when the glow
            // goes out, so 30 checks in a row make the 0.5 s of Fair. This counts seconds only
            // while RunUntil asks once per step of that length.
            glowing = glow.IsActive ? glowing + 1 / 60f : 0;
            longest = MathF.Max(longest, glowing);
            return HasFired(bullet ?? elite);
        }, 40);
        Assert.True(longest >= Fair, $"It glowed for {longest} s.");
    }

    /// <summary>One that glows on does not announce its next trick, and comes out of the pool glowing.</summary>
    [Fact]
    public void The_glow_is_over_when_the_trick_is()
    {
        var squad = _battle.Squad.Transform.Position;
        var glow = GlowOf(_battle.Put("EliteDiver", squad.X, squad.Y + 7));
        _battle.RunUntil(() => HasFired("EliteDiverBolt"), 40);
        _battle.Run(1.2f);
        Assert.False(glow.IsActive);
    }

    [Fact]
    public void A_flamer_of_the_Crown_leaves_the_ground_burning()
    {
        var squad = _battle.Squad.Transform.Position;
        _battle.Put("CrownFlamer", squad.X, squad.Y + 4);
        _battle.RunUntil(() => _battle.World.Scenes.FindAll<DOTZone>().Count >= 4, 40);
    }

    static SceneObject GlowOf(BaseEnemy unit) => unit.Object.GetAllBelow<Particles>(withInactive: true).First(static each => each.Object.Name == "Gold").Object;

    bool HasFired(string bullet) =>
        _battle.World.Scenes.FindAll<VlyBullet>().Any(each => each.IsActive && each.Object.Name.StartsWith(bullet, StringComparison.Ordinal));
}

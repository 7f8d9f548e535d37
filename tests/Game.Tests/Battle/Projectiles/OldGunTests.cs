/*
 * Sets up single older guns in a battle and checks that they hurt a target. The squad holds its
 * fire, so lost health comes from the gun under test, which is made at the squad's place with the
 * target 5 ahead. Two tests define their own gun in markup, built on an existing stand, to reach
 * heat and animation cases.
 */
namespace Drellix.Game.Tests.Battle.Projectiles;

public sealed class OldGunTests
{
    /// <summary>The vehicle itself holds its fire.</summary>
    [Theory]
    [InlineData("MachineGunStand"), InlineData("ShotgunStand"), InlineData("PatriotStand"), InlineData("VulkanStand"), InlineData("RipperStand")]
    [InlineData("GuillotineStand"), InlineData("SheriffStand"), InlineData("VolleyStand"), InlineData("JumeauxStand"), InlineData("YariStand")]
    [InlineData("RocketStand"), InlineData("RailStand"), InlineData("SoulSplitterStand"), InlineData("DeathBloomUpgradeShot"), InlineData("ConeLockOnShot")]
    [InlineData("LaserStand"), InlineData("FlameStand"), InlineData("DoubleRailShot"), InlineData("MultipleRailShot"), InlineData("TwoBulletShot")]
    [InlineData("PelletStand"), InlineData("DeathBloomShot")]
    public void An_older_gun_hurts_whoever_is_near(string gun)
    {
        using var battle = new BattleRun();
        battle.HoldFire();
        var here = battle.Squad.Transform.Position;
        var target = battle.Put("ArsenalTarget", here.X, here.Y + 5);
        battle.World.Content.Make(gun, battle.Level.Transform)!.Transform.Position = here;
        // Only the first loss of health counts, and slow guns have up to 8 for it.
        battle.RunUntil(() => target.Health < target.MaxHealth, 8);
    }

    [Fact]
    public void A_hot_cannon_rests_and_fires_again()
    {
        // Takes over VulkanStand and sets its rate and heating, so that the cannon overheats
        // within the test.
        const string Gun = """<Template name="Hothead" is="VulkanStand"><VulkanCannon attackSpeed="4" heating="50"/></Template>""";
        using var battle = new BattleRun(content: BattleRun.ContentWith(Gun));
        battle.HoldFire();
        var here = battle.Squad.Transform.Position;
        var target = battle.Put("ArsenalTarget", here.X, here.Y + 5);
        battle.World.Content.Make("Hothead", battle.Level.Transform)!.Transform.Position = here;
        battle.Run(2.8f);
        float hot = target.Health;
        battle.Run(3);
        // No health may be lost from 2.8 to 5.8, so shots fired before the rest must have landed
        // by 2.8. Firing must resume within the next 4.
        Assert.Equal(hot, target.Health);
        battle.RunUntil(() => target.Health < hot, 4);
    }

    [Fact]
    public void A_gun_that_had_to_stop_fires_at_once_at_the_next_target()
    {
        // The shot comes from the clip's event at 0.3, halfway through its 0.6. ForceStop leads
        // from shoot back to rest, so a stop still pending when the target appears would cut the
        // clip off before its event.
        const string Gun = """
            <Motions name="Loading" triggers="shot, ForceStop">
              <Clip name="load" time="0.6"><Event time="0.3" do="OnAnimationEventShot"/></Clip>
              <Layer>
                <State name="rest"/>
                <State name="shoot" clip="load"><Go to="rest" when="end" blend="0"/> <Go to="rest" when="ForceStop" blend="0"/></State>
                <Any><Go to="shoot" when="shot" blend="0"/></Any>
              </Layer>
            </Motions>
            <Template name="Loader" is="MachineGunStand"><Animator motions="Loading"/> <PlayerGun animator="#this" attackSpeed="0.4"/></Template>
            """;
        using var battle = new BattleRun(content: BattleRun.ContentWith(Gun));
        battle.HoldFire();
        var here = battle.Squad.Transform.Position;
        battle.World.Content.Make("Loader", battle.Level.Transform)!.Transform.Position = here;
        // The gun stands without a target first, so it has been idle when one appears.
        battle.Run(0.5f);
        var target = battle.Put("ArsenalTarget", here.X, here.Y + 5);
        // The short limit is the point of the test: a gun that still had to wait out its stop
        // would come too late.
        battle.RunUntil(() => target.Health < target.MaxHealth, 2);
    }
}

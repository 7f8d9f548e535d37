/*
 * Checks that sounds which go on for a while start and stop with what makes them. Each test
 * changes the battle, lets it run briefly so that the sound can follow, and asks AudioManager by
 * the sound's name. That name is shared by all units that make the sound, so one unit's end must
 * not silence another.
 */
using Drellix.Game.Battle.Missions.Defence;
using Drellix.Game.Battle.Missions.Interception;

namespace Drellix.Game.Tests.Battle.Missions;

public sealed class MissionSoundTests
{
    [Fact]
    public void An_airship_that_falls_leaves_the_other_its_engine()
    {
        using var run = new BattleRun();
        var (first, second) = (run.Put("WorksAirship", 6, 20), run.Put("WorksAirship", 14, 20));
        run.Run(0.1f);
        Destroy(first);
        run.Run(0.1f);
        Assert.True(AudioManager.IsSfxPlaying("airship_engine"));
        // The second airship is removed without being shot down, and its sound has to end in this
        // case too.
        second.Object.Destroy();
        run.Run(0.1f);
        Assert.False(AudioManager.IsSfxPlaying("airship_engine"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_train_is_heard_until_it_is_beaten_or_gets_away(bool isBeaten)
    {
        using var run = new BattleRun(scene: "TrainField");
        run.Run(0.2f);
        Assert.True(AudioManager.IsSfxPlaying("train_run"));
        // Both ways out have to stop the sound: all wagons destroyed, or the train moved far along
        // its line.
        if (isBeaten)
            foreach (var wagon in run.World.Scenes.FindAll<ObjectiveWagonTarget>()) Destroy(wagon);
        else run.World.Scenes.FindFirst<SplineFollower>()!.Move(5000);
        run.Run(0.5f);
        Assert.False(AudioManager.IsSfxPlaying("train_run"));
    }

    [Fact]
    public void A_site_is_heard_while_the_squad_loads_it()
    {
        using var run = new BattleRun(scene: "LevelDefense_2");
        var site = run.World.Scenes.FindFirst<AirDefenseMissileSystem>()!;
        site.SetTarget((BomberAirship)run.Put("WorksAirship", 2, 40));
        // The site has a target and the airship wave has begun, yet it stays silent until the
        // squad comes.
        run.Signals.Fire(new DefenseNewWaveSignal { waveType = WaveType.Airship });
        run.Run(0.1f);
        Assert.False(AudioManager.IsSfxPlaying("site_load"));
        var place = run.Squad.Transform.Position;
        // The place where the site calls the squad to, brought down to the height of the field.
        run.Squad.Transform.Position = site.Call!.Value.WithZ(0);
        run.Run(0.2f);
        Assert.True(AudioManager.IsSfxPlaying("site_load"));
        run.Squad.Transform.Position = place;
        run.Run(0.2f);
        Assert.False(AudioManager.IsSfxPlaying("site_load"));
    }

    static void Destroy(BaseEnemy unit) => unit.TakeDamage(new DamageInfo(1e6f, 0, WMGunType.Neutral));
}

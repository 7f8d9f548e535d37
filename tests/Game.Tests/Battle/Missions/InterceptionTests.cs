using Drellix.Game.Battle.Missions.Interception;

namespace Drellix.Game.Tests.Battle.Missions;

public sealed class InterceptionTests
{
    [Theory]
    [InlineData(20, LevelState.Defeat)]
    [InlineData(40, LevelState.Victory)]
    public void A_caravan_that_gets_away_has_lost_if_enough_of_it_is_scrap(int percent, LevelState end)
    {
        using var run = StartTrain(out var wagons);
        foreach (var wagon in wagons) Hit(wagon, percent);
        Assert.Equal(LevelState.Started, run.Level.State);
        run.World.Scenes.FindFirst<SplineFollower>()!.Move(5000);
        run.Run(0.5f);
        Assert.Equal(end, run.Level.State);
    }

    [Fact]
    public void A_train_without_wagons_is_beaten_and_breaks_apart_while_it_stops()
    {
        using var run = StartTrain(out var wagons);
        foreach (var wagon in wagons) Hit(wagon, 200);
        Assert.Equal(LevelState.Victory, run.Level.State);
        run.Run(4.5f);
        Assert.All(wagons, static wagon => Assert.True(wagon.Object.Get<TrainBreakOff>()!.IsLoose));
        var engine = run.World.Scenes.FindFirst<LocomotiveWagon>()!.Transform;
        var place = engine.Position;
        run.Run(0.2f);
        Assert.InRange(Vector3.Distance(place, engine.Position), 0, 0.1f);
    }

    [Fact]
    public void A_burnt_wagon_stays_in_the_train_as_long_as_it_draws_a_whole_one()
    {
        using var run = StartTrain(out var wagons);
        Hit(wagons[2], 200);
        run.Run(1);
        Assert.False(IsLoose(wagons[2]));
        Hit(wagons[3], 200);
        run.Run(4);
        Assert.True(IsLoose(wagons[2]) && IsLoose(wagons[3]));
        Assert.False(IsLoose(wagons[1]));
        var wreck = wagons[3].Transform.Find("RotateBody/Body/Visual/Dead")!;
        Assert.True(wreck.Object.IsActive);
        Assert.InRange(Vector3.Distance(wagons[3].Transform.Position, wreck.Position), 0.5f, 8);
        Assert.InRange(wreck.Up.Z, -1.01f, -0.9f);
        Assert.True(Vector3.Distance(wagons[1].Transform.Position, wagons[2].Transform.Position) > 10);
    }

    /// <summary>After half a minute all of it is in a bend.</summary>
    [Fact]
    public void Wagons_keep_to_the_rails_and_to_their_distance()
    {
        using var run = StartTrain(out var wagons);
        run.Run(24);
        var line = run.World.Scenes.FindAll<PathCurve>().Single(static curve => curve.Object.Name == "Line");
        foreach (var wagon in wagons)
            Assert.InRange(Enumerable.Range(0, 8000).Min(i => Vector3.Distance(line.At(i / 8000f), wagon.Transform.Position)), 0, 0.4f);
        foreach (var (front, back) in wagons.Zip(wagons.Skip(1)))
            Assert.InRange(Vector3.Distance(front.Transform.Position, back.Transform.Position), 3.8f, 4.2f);
    }

    [Fact]
    public void A_single_target_tells_only_the_health_that_it_had()
    {
        using var run = new BattleRun(scene: "LevelInterception_3");
        run.Run(1);
        var target = run.World.Scenes.FindFirst<InterceptObjectiveTarget>()!;
        float told = 0;
        run.Signals.Subscribe<DealObjectiveDamageSignal>(signal => told += signal.damage);
        for (int i = 0; i < 3; i++) Hit(target, 60);
        Assert.Equal(target.MaxHealth, told, 1f);
        Assert.Equal(LevelState.Victory, run.Level.State);
    }

    static BattleRun StartTrain(out List<ObjectiveWagonTarget> wagons)
    {
        var run = new BattleRun(scene: "LevelInterception_0");
        run.Run(0.5f);
        wagons = run.World.Scenes.FindAll<ObjectiveWagonTarget>();
        Assert.Equal(4, wagons.Count);
        return run;
    }

    static bool IsLoose(ObjectiveWagonTarget wagon) => wagon.Object.Get<TrainBreakOff>()!.IsLoose;

    static void Hit(BaseEnemy target, int percent) => target.TakeDamage(new DamageInfo(0, percent, WMGunType.Neutral));
}

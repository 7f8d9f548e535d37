/*
 * Checks how boats keep to their water and how a tender's drones behave. The sailing test brings
 * its own water as an extra template, the other two need none. Every test steps its own BattleRun
 * and reads positions or counts from the scene between the steps.
 */
namespace Drellix.Game.Tests.Battle.Strategies;

public sealed class BoatTests
{
    /// <summary>A basin of ten by twelve units beside the road.</summary>
    const string Basin = """
        <Template name="TestBasin"><Object name="Water" layer="Water"><BoxCollider size="10 12"/></Object></Template>
        """;

    [Theory]
    [InlineData("Gunboat")]
    [InlineData("DroneTender")]
    public void A_boat_sails_about_and_stays_on_the_water(string template)
    {
        using var run = new BattleRun(content: BattleRun.ContentWith(Basin));
        run.World.Content.Make("TestBasin", run.Level.Transform)!.Transform.Position = new Vector3(10, 18, 0);
        // The path grid is scanned only once the basin lies in its place, since an earlier scan
        // would not know this water.
        run.World.Paths.Grid!.Scan();
        run.Run(0.2f);
        var boat = run.Put(template, 10, 18);
        float sailed = 0;
        var last = boat.Transform.Position;
        for (int i = 0; i < 60; i++)
        {
            run.Run(0.25f);
            // Short steps are summed, so a boat that circles back to its start still counts as
            // sailing.
            sailed += Vector3.Distance(last, boat.Transform.Position);
            last = boat.Transform.Position;
            // The basin around (10, 18) covers x 5 to 15 and y 12 to 24. The limits lie half a
            // unit inside that.
            Assert.InRange(last.X, 5.5f, 14.5f);
            Assert.InRange(last.Y, 12.5f, 23.5f);
        }
        Assert.True(sailed > 6, $"It sailed {sailed} units in 15 seconds.");
    }

    [Fact]
    public void A_ship_that_has_slept_has_no_further_drones()
    {
        using var run = new BattleRun();
        run.HoldFire();
        var ship = run.Put("DroneTender", 10, run.Squad.Transform.Position.Y + 11);
        run.Run(0.2f);
        // Five blows of 8 percent take 40 percent of the health and bring out the drones. Two more
        // after the sleep must add none to that count.
        Hurt(times: 5);
        int drones = run.World.Scenes.FindAll<ShipDrone>().Count;
        ship.StopActions();
        ship.SetActive(false);
        run.RunUntil(() => ship.Object.IsActive, 1);
        Hurt(times: 2);
        Assert.Equal(drones, run.World.Scenes.FindAll<ShipDrone>().Count);

        void Hurt(int times)
        {
            for (int i = 0; i < times; i++) ship.TakeDamageByHealthPercent(8, KilledBy.PlayerShot, WMGunType.Neutral);
        }
    }

    [Fact]
    public void A_drone_that_has_seen_the_squad_follows_it_with_its_bomb_and_returns()
    {
        using var run = new BattleRun();
        var ship = new SceneObject("Ship", run.Level.Transform).Transform;
        ship.Position = run.Squad.Transform.Position + new Vector3(0, 10, 0);
        var drone = PoolServices.SpawnEnemy(run.World.Content.Template("TenderDroneUnit")!, ship.Position);
        drone.Object.Get<ShipDrone>()!.Active(ship, 0);
        run.Run(0.1f);
        // The squad jumps from 10 to 24 units away just 0.1 seconds after the drone set out, so
        // the drone has to follow it rather than meet it by chance.
        run.Squad.Transform.Position += new Vector3(0, -14, 0);
        run.RunUntil(() => run.World.Scenes.FindFirst<EnemyGrenadeBullet>() is not null, 8);
        Assert.InRange(Vector2.Distance(drone.Position.Flat(), run.Squad.Transform.Position.Flat()), 0, 1);
        run.RunUntil(() => Vector2.Distance(drone.Position.Flat(), ship.Position.Flat()) < 4, 8);
    }
}

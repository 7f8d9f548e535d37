using Drellix.Game.Battle.Combat.Hits;
using Drellix.Game.Battle.Level;

namespace Drellix.Benchmarks;

/// <summary>A picture full of units and of all hazards of one chapter. Nobody shoots at the units.</summary>
static class HazardBenchmark
{
    const int WarmUp = 1000, Runs = 200;

    /// <summary>What stands in a picture at once, with the number of each.</summary>
    static readonly (string Chapter, (string Template, int Count)[] Hazards)[] _chapters =
    [
        ("none", []),
        ("Scrapyard", [("SpikeRoller", 3), ("FuelBarrel", 12), ("Mine", 8)]),
        ("Red Canyon", [("SandStorm", 1), ("TumbleweedWind", 1)]),
        ("White Pass", [("IceArea", 4), ("SnowballRun", 2)]),
        ("Refinery", [("GasCloud", 20), ("GasShelter", 2), ("FuelPipe", 6)]),
        ("Sky Port", [("BombRun", 2), ("ParkedPlane", 3)]),
        ("Glass Desert", [("ArcTower", 6), ("MirrorWall", 6)]),
        ("Drowned Quarter", [("QuarterFence", 6), ("SinkingSlab", 12)]),
        ("Foundry", [("HallSpikes", 16), ("TrapSpikes", 6), ("HallHammer", 6)]),
        ("Citadel Road", [("AvenueStatue", 3)]),
        ("Ore Mine", [("RoofFall", 14), ("ShieldOre", 4), ("RockPillar", 2), ("CaveLamp", 6)]),
        ("Storm Front", [("StrikePlace", 14), ("GasCloud", 12), ("WindVane", 2)]),
    ];

    public static void Run()
    {
        Console.WriteLine("Hazards of a chapter among 150 units   (reach: below 2 ms and 0 bytes a step)");
        foreach (var (chapter, hazards) in _chapters)
        {
            using var battle = new FullBattle();
            foreach (var (template, count) in hazards)
                for (int i = 0; i < count; i++) battle.Place(template, i, count);
            var step = Stopwatches.Compare(WarmUp, Runs, () => GoOn(battle), () => battle.World.Loop.Steps(1))[1];
            var level = LevelManager.Instance;
            Console.WriteLine($"  {chapter,-16}{step.Milliseconds,7:0.000} ms  {step.Garbage}   "
                + $"{level.TotalOnScreenEnemy} units on screen, {level.TotalDeadEnemy} replaced");
        }
    }

    /// <summary>
    /// Units wake in frames. Those whom the hazards hurt are healed, and the few who die at once are replaced: first shots of new units,
    /// and wrecks of old ones, are the garbage that is left.
    /// </summary>
    static void GoOn(FullBattle battle)
    {
        foreach (var unit in LevelManager.Instance.AliveEnemies) unit.TakeHeal(new HealInfo(0, 100, 0));
        battle.SendUnits();
        battle.World.Loop.Frames(1);
    }
}

/*
 * Checks how a vehicle's final combat numbers are built from its base values, perks, buffs and
 * mods, and how the squad keeps them in step with the garage. The first test feeds TotalStats by
 * hand; the others change the player's garage through Player and read the outcome from Squad, both
 * taken from one PlayerRun. Expected values are mostly ratios or ranges against a figure read
 * earlier in the same test, so the order of reading, changing and reading again matters. Perks and
 * Buffs build the bonus arrays that the calculations take as input.
 */
using Drellix.Game.Tests.Definitions;
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.Battle.Combat.Stats;

/// <summary>The squad of a player with the game's tables.</summary>
public sealed class SquadStatsTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test, so a garage changed by one test does
    /// not reach the next, and Dispose ends the run afterwards.
    /// </summary>
    readonly PlayerRun _run = new();

    UserRecordManager Player => _run.Player;

    SquadStats Squad => _run.World.Project.Resolve<SquadStats>();

    T Table<T>() where T : class => _run.World.Project.Resolve<T>();

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Pins down which bonuses are summed and which are multiplied, with round inputs that allow
    /// each result to be worked out by hand.
    /// </summary>
    [Fact]
    public void All_bonuses_of_a_vehicle_add_up()
    {
        var total = new TotalStats(1, WMGunType.Energy,
            [new PerkStats(Perks((PerkStatType.DefFlat, 20), (PerkStatType.DefPercent, 10), (PerkStatType.HPPercent, 30), (PerkStatType.DMGPercent, 10)))]);
        var vehicle = new VehicleStats();
        vehicle.Update(hp: 1000, def: 100, dmg: 10, contactDmg: 100, speed: 8, fireRate: 5, critRate: 10, speedBullet: 20, bulletLifeTime: 1);
        // The three kinds of attack multiply among themselves: 1.1 * 1.1 * 2 = 2.42, a gain of 142
        // %. The 10 % of the perks is then added to that gain, which makes 2.52.
        float[] bonuses = Buffs((BuffType.Health, 20), (BuffType.Def, 5), (BuffType.Attack, 10), (BuffType.TypedAttack, 10),
            (BuffType.ClassAttack, 100), (BuffType.CritRate, 100), (BuffType.DefPenetration, 7));
        // The second pass must give the same numbers as the first, which shows that SetStats
        // starts afresh and does not stack its bonuses on those already applied.
        for (int i = 0; i < 2; i++) total.SetStats(vehicle, bonuses, modAtkBonus: 50, Buffs((BuffType.Health, 10), (BuffType.Attack, 100)));

        // Perks and buffs for health are summed first and the second buff array multiplies the
        // result: 1000 * (1 + 0.30 + 0.20) * 1.10 = 1650.
        Assert.Equal(1650, total.maxHealth.Value, 0.01f);
        Assert.Equal(1650, total.health, 0.01f);
        // The flat perk comes before the percentages: (100 + 20) * (1 + 0.10 + 0.05) = 138.
        Assert.Equal(138, total.defense.Value, 0.01f);
        // 10 % of the perks and 142 % of the three kinds of attack together.
        Assert.Equal(10 * 2.52f * 2 * 1.5f, total.damage.Value, 0.01f);
        // Ramming shares the attack bonuses and the doubling of the second array, but not the 1.5
        // of modAtkBonus.
        Assert.Equal(100 * 2.52f * 2, total.contactDamage.Value, 0.01f);
        // The critical bonus is relative to the vehicle's own chance: 10 * (1 + 100 / 100) = 20,
        // not 110.
        Assert.Equal((20, 2, 7), (total.critChance.Value, total.critMultiply.Value, total.perks.defPenetrationPercent.Value));
    }

    /// <summary>
    /// Callers may hold on to the TotalStats object, so an upgrade has to refill it in place rather
    /// than replace it.
    /// </summary>
    [Fact]
    public void The_squad_follows_the_garage_and_keeps_its_objects()
    {
        var total = Squad.CurrentTotalStats;
        float health = total.health, damage = total.damage.Value, power = Squad.GetPowerAtSlot(0);
        Assert.Equal(Table<PlayerVehicleBlueprint>()[0].GetLevelRecord(0).Hp, Squad.GetVehicleStatsAtSlot(0)!.health.Value);
        // This doubles the damage for now. The upgrade must throw the modifier away, or the damage
        // would break the upper bound of 1.1 times the old value below.
        total.damage.AddModifier(new StatModifier(100, StatModType.PercentAdd));
        Player.UpgradeVehicleByMapID(0);
        Assert.Same(total, Squad.CurrentTotalStats);
        Assert.InRange(total.health, health + 1, health * 1.1f);
        Assert.InRange(total.damage.Value, damage + 0.1f, damage * 1.1f);
        Assert.InRange(Squad.GetPowerAtSlot(0), power + 1, power * 1.1f);
        // With its vehicle gone the slot answers null or zero instead of throwing, and the search
        // for a usable slot gives -1.
        Player.SetEmptyVehicleMapIDAtSlot(0, true);
        Assert.Null(Squad.GetTotalStatsAtSlot(0));
        Assert.Equal((0, 0, -1), (Squad.GetPowerAtSlot(0), Squad.GetDPSAtSlot(0), Squad.GetNextIndexAvailable()));
    }

    [Fact]
    public void The_squad_fights_with_what_was_tuned_and_strengthened()
    {
        // The local function captures power and raises it after each step, so each call is
        // measured against the one before. The first call compares with zero and sets the starting
        // mark.
        int drone = Player.AddDroneToInventory(0, 10, "test"), power = 0;
        Player.SetDroneMapIDAtSlot(drone, 0);
        ExpectMore(true);
        // The argument is evaluated before the body runs, so the change is already made when the
        // power is read, and its return value tells whether it went through.
        ExpectMore(Player.UnlockNodeVehicle(0, 0));
        ExpectMore(Player.UpgradeNodeVehicle(0, 0));
        ExpectMore(Player.StrengtheningDroneByMapID(drone, hasInsurance: true));

        void ExpectMore(bool isDone)
        {
            Assert.True(isDone);
            Assert.InRange(Squad.GetPowerAtSlot(0), power + 1, int.MaxValue);
            power = Squad.GetPowerAtSlot(0);
        }
    }

    /// <summary>
    /// Separates what a mod touches from what it leaves: gun damage and damage per second double,
    /// while ramming stays exactly as it was.
    /// </summary>
    [Fact]
    public void A_mod_raises_the_gun_alone_and_a_drone_fires_beside_it()
    {
        var total = Squad.CurrentTotalStats;
        float damage = total.damage.Value, ram = total.contactDamage.Value, dps = Squad.GetDPSAtSlot(0);
        int mod = Player.AddModToInventory(0, 39, "test");
        Player.AddModMapIDAtSlot(mod, 0);
        Assert.Equal(2 * damage, total.damage.Value, 0.01f);
        Assert.Equal(ram, total.contactDamage.Value);
        Assert.Equal(2 * dps, Squad.GetDPSAtSlot(0), 0.1f);
        Player.SetDroneMapIDAtSlot(Player.AddDroneToInventory(0, 10, "test"), 0);
        // The drone has to add more than 1 on top of the doubled gun; a bare comparison could pass
        // on rounding alone.
        Assert.True(Squad.GetDPSAtSlot(0) > 2 * dps + 1);
    }

    /// <summary>A scope raises the critical chance of the gun, which is small with most and larger with marksmen.</summary>
    [Theory]
    [InlineData(VehicleConstants.JEEP)]
    [InlineData(VehicleConstants.PATHFINDER)]
    public void A_scope_is_worth_about_as_much_as_a_charge_of_its_rank(int vehicle)
    {
        // Attachment numbers run in blocks of six families per rank, so rank r has its charge at
        // 6r + 2 and its scope at 6r + 3; the last pair is 26 and 27.
        const int Charge = 2, Scope = 3, Families = 6, Ranks = 5;
        if (!Player.IsVehicleInInventory(vehicle)) Player.AddVehicleToInventory(vehicle, 0, "test");
        Player.SetVehicleMapIDAtSlot(vehicle, 0);
        float bare = Squad.GetDPSAtSlot(0);
        // Compares gains within one rank. At a ratio of 1 the scope brings as much damage per
        // second as the charge.
        for (int first = 0; first < Families * Ranks; first += Families) Assert.InRange(Gain(first + Scope) / Gain(first + Charge), 0.4f, 1.6f);

        float Gain(int attachment)
        {
            int item = Player.AddAttachmentToInventory(attachment, 0, "test");
            Player.AddAttachmentMapIDAtSlot(item, 0);
            float gain = Squad.GetDPSAtSlot(0) - bare;
            // Taking the item off again brings the slot back to the bare state, without which the
            // next gain would include this one.
            Player.RemoveAttachmentMapIDAtSlot(item, 0, true);
            return gain;
        }
    }

    [Fact]
    public void Bonuses_for_a_class_reach_only_its_vehicles()
    {
        // The middle number of an attack entry names the class or damage type it is meant for,
        // while Health with 0 reaches both vehicles. UnlockLevel 1 holds the second row back until
        // its vehicle has been upgraded once.
        var party = new VehiclePartyBuffBlueprint().Fill(
            """
            VehicleID,VehicleName,Description,PartyBuffID,PartyBuff,UnlockLevel
            0,jeep,,0,"ClassAttack:1:50,TypedAttack:2:100,Health:0:10",0
            1,lacerator,,0,Health:0:5,1
            """);
        using var run = new PlayerRun(own: party);
        var squad = run.World.Project.Resolve<SquadStats>();
        var vehicles = run.World.Project.Resolve<PlayerVehicleBlueprint>();
        Assert.Equal((VehicleClass.Ranger, VehicleClass.Fighter, WMGunType.Crush), (vehicles[0].Class, vehicles[1].Class, vehicles[1].DamageClass));
        run.Player.AddVehicleToInventory(1, 0, "test");
        run.Player.SetVehicleMapIDAtSlot(1, 1);
        // The second vehicle matches both attack entries, 1.5 * 2 = 3, and the jeep neither, so
        // its attack stays at 1 although the entries stand in its own row.
        Assert.Equal((1.1f, 1, 1.1f, 3), Raises());
        run.Player.UpgradeVehicleByMapID(1);
        // Health bonuses of the party are summed, 10 + 5 = 15 %, and the newly unlocked one also
        // reaches the jeep.
        Assert.Equal((1.15f, 1, 1.15f, 3), Raises());

        // The base gives its own share on top.
        (float, float, float, float) Raises() => (
            Raise(BuffType.Health, 0, total => total.maxHealth, vehicle => vehicle.health),
            Raise(BuffType.Attack, 0, total => total.damage, vehicle => vehicle.damage),
            Raise(BuffType.Health, 1, total => total.maxHealth, vehicle => vehicle.health),
            Raise(BuffType.Attack, 1, total => total.damage, vehicle => vehicle.damage));

        // Divides the final value by the vehicle's own and by the external buff, which leaves the
        // party's share. Rounding to four places lets the tuples be compared exactly.
        float Raise(BuffType type, int slot, Func<TotalStats, Stat> of, Func<VehicleStats, Stat> from) =>
            MathF.Round(of(squad.GetTotalStatsAtSlot(slot)!).Value / from(squad.GetVehicleStatsAtSlot(slot)!).Value
                / (1 + squad.GetAllExternalBuff()[(int)type] / 100), 4);
    }

    [Fact]
    public void Previews_change_nothing_and_count_the_vehicle_alone()
    {
        Player.SetDroneMapIDAtSlot(Player.AddDroneToInventory(0, 10, "test"), 0);
        var total = Squad.CurrentTotalStats;
        // Serves as a tracer: a preview that recalculated the live stats would drop this modifier,
        // and the damage would no longer equal the value in before.
        total.damage.AddModifier(new StatModifier(100, StatModType.PercentAdd));
        var before = (total.damage.Value, total.health, Squad.CurrentDroneStats!.damage.Value);
        int own = Squad.GetPowerOfVehicle(0), next = Squad.GetNextPowerOfVehicle(0);
        Assert.True(own > 0 && next > own);
        Assert.True(Squad.GetTemporaryPowerOfVehicleAtSlot(0, 0, 0, Buffs((BuffType.Attack, 50))) > own);
        Assert.Equal(before, (total.damage.Value, total.health, Squad.CurrentDroneStats.damage.Value));
        Assert.Equal((0, 0), (Squad.GetTemporaryPowerOfVehicleAtSlot(0, 3), Squad.GetPowerOfVehicle(-1)));
        // Not owned: at its first level, and there it stays.
        Assert.Equal(Squad.GetPowerOfVehicle(5), Squad.GetNextPowerOfVehicle(5));
        // The fitted drone and the tracer are left out here too, so the squad's total equals the
        // power of its one vehicle.
        Assert.Equal(own, Squad.GetTotalPowerOfSquad());

        // Upgrades until the call refuses. At the last level the preview of the next one must
        // repeat the current power.
        while (Player.UpgradeVehicleByMapID(0))
        {
        }
        Assert.Equal(Squad.GetPowerOfVehicle(0), Squad.GetNextPowerOfVehicle(0));
    }

    /// <summary>
    /// Follows a squad set by a mission: the vehicle's numbers come from CustomVehicleAtSlot and
    /// the bonuses from the party array passed in, until the signal brings the garage's values
    /// back.
    /// </summary>
    [Fact]
    public void A_mission_squad_fights_with_its_own_numbers_until_the_garage_is_back()
    {
        Player.SetDroneMapIDAtSlot(Player.AddDroneToInventory(0, 10, "test"), 0);
        Player.AddVehicleToInventory(5, 20, "test");
        float health = Squad.CurrentTotalStats.health, drone = Squad.CurrentDroneStats!.damage.Value;
        Table<GameClientTracker>().AddSelection(5, -1, 0);
        float[] party = Buffs((BuffType.Attack, 100));
        Squad.CustomVehicleAtSlot(0, 5, 20);
        // Run twice to show that the party bonus is applied once: the damage below is doubled, not
        // quadrupled.
        for (int i = 0; i < 2; i++) Squad.CalculateFinalStatCustomAtSlot(0, 5, party);
        Assert.Equal((5, WMGunType.Crush), (Squad.GetCurrentVehicleId(), Squad.CurrentTotalStats.damageClass));
        float outside = 1 + Squad.GetAllExternalBuff()[(int)BuffType.Attack] / 100;
        Assert.Equal(Squad.GetVehicleStatsAtSlot(0)!.damage.Value * 2 * outside, Squad.CurrentTotalStats.damage.Value, 0.01f);
        // The drone gains from the party's attack bonus as well, so its damage comes out at nearly
        // twice the earlier value.
        Assert.InRange(Squad.CurrentDroneStats.damage.Value, drone * 1.8f, drone * 2.01f);
        Table<GameClientTracker>().ResetSelection();
        _run.World.Project.Signals.Fire<StatsChangedSignal>();
        Assert.Equal(health, Squad.CurrentTotalStats.health);
    }

    /// <summary>
    /// Spreads the pairs over an array indexed by the enum's number. Types not named stay at zero,
    /// and a type named twice keeps its last value.
    /// </summary>
    static float[] Perks(params (PerkStatType Type, float Value)[] values)
    {
        var perks = new float[GameServices.GetEnumCount<PerkStatType>()];
        foreach (var (type, value) in values) perks[(int)type] = value;
        return perks;
    }

    static float[] Buffs(params (BuffType Type, float Value)[] values)
    {
        var buffs = new float[GameServices.GetEnumCount<BuffType>()];
        foreach (var (type, value) in values) buffs[(int)type] = value;
        return buffs;
    }
}

/*
 * Checks the look-ups of the table classes against numbers worked out by hand from a few lines of
 * CSV, which Tables.Fill reads and requires to be free of mistakes. The enemy tests share one
 * EnemyBlueprint, built by the constructor over levels, trailer rates, missions and a tracker;
 * what a test sets in the tracker decides which rates apply. The other tests mostly fill a table
 * of their own. In these texts a row with an empty ID continues the entry above it.
 */
namespace Drellix.Game.Tests.Definitions;

public sealed class LookUpTests : IDisposable
{
    readonly World _world = new();
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so a level, mission or try-out set
    /// here does not reach the next one.
    /// </summary>
    readonly GameClientTracker _tracker = new();
    readonly LevelBlueprint _levels = new LevelBlueprint().Fill("ID,HealthRate,DamageRate,CoinRate\n0,0.5,2,1.5\n");
    readonly TrailerConfigsBlueprint _trailer = new TrailerConfigsBlueprint().Fill("ID,Rank,EnemyHPRateByGun,EnemyHPRateByDrone\n0,0,3,5\n");
    readonly MissionBlueprint _missions;
    readonly EnemyBlueprint _enemies;

    public LookUpTests()
    {
        // Just the days 1, 2 and 7 have columns, and that of day 7 is empty, which the test of the
        // weekdays relies on.
        _missions = new MissionBlueprint(new RequirementBlueprint()).Fill(
            "ID,RewardChangeByDay,Level,HealthRate,DamageRate,CoinRate,CompletionReward1,CompletionReward2,CompletionReward7\n"
            + "0,true,0,0.5,0.5,0.5,Coin:0:1,Coin:0:2,\n");
        // Both rows hold the same figures, so whatever differs between 1 and the boss 10000 comes
        // from the ID alone.
        _enemies = new EnemyBlueprint(_levels, _trailer, _missions, _tracker)
            .Fill("ID,Hp,Damage,ContactDamage,Coin,ShotSpeed\n1,100,10,20,3,4\n10000,100,10,20,3,4\n");
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Coins show the difference: enemy 1 gives 3 * 1.5 * 2 = 9, where 1.5 is the CoinRate of the
    /// level, and the boss 3 * 2 = 6 without it. Contact damage is 120 for both, so there the boss
    /// is not exempt.
    /// </summary>
    [Theory]
    [InlineData(1, 200, 60, 120, 9)]
    [InlineData(10000, 200, 20, 120, 6)]
    public void Campaign_levels_scale_enemies_but_bosses_only_by_difficulty(int enemy, float health, float damage, float contact, int coin)
    {
        _tracker.SetCurrentLevel(0, LevelDifficulty.Normal);
        Assert.Equal((health, damage, contact, coin),
            (_enemies.GetHealth(enemy), _enemies.GetDamage(enemy), _enemies.GetContactDamage(enemy), _enemies.GetCoin(enemy)));
    }

    /// <summary>
    /// Each rate of the mission is 0.5. Health becomes 100 * 0.5 = 50 for both, damage 10 * 0.5 = 5
    /// for the boss and half as much again, 7.5, for enemy 1. The coins, 3 * 0.5 = 1.5, come out as
    /// 2.
    /// </summary>
    [Theory]
    [InlineData(1, 50, 7.5f, 15, 2)]
    [InlineData(10000, 50, 5, 15, 2)]
    public void Missions_can_weaken_enemies(int enemy, float health, float damage, float contact, int coin)
    {
        _tracker.SetCurrentMission(0, 0);
        _tracker.AddSelection(0, -1, -1);
        Assert.Equal((health, damage, contact, coin),
            (_enemies.GetHealth(enemy), _enemies.GetDamage(enemy), _enemies.GetContactDamage(enemy), _enemies.GetCoin(enemy)));
    }

    /// <summary>
    /// -1 stands for nothing chosen. Trying a vehicle takes the rate by gun, 100 * 3 = 300, and
    /// trying a drone the rate by drone, 100 * 5 = 500.
    /// </summary>
    [Theory]
    [InlineData(2, -1, 300)]
    [InlineData(-1, 1, 500)]
    public void Try_outs_have_their_own_health(int vehicle, int drone, float health)
    {
        _tracker.SetTrySelection(vehicle, -1, drone);
        Assert.Equal(health, _enemies.GetHealth(1));
    }

    /// <summary>
    /// The days are a Monday, a Tuesday and a Sunday. Sunday looks for CompletionReward7, finds it
    /// empty and falls back to the single coin of CompletionReward1.
    /// </summary>
    [Theory]
    [InlineData("2026-12-21", 1)]
    [InlineData("2026-12-22", 2)]
    [InlineData("2026-12-27", 1)]
    public void A_day_without_a_reward_gives_that_of_Monday(string day, int amount)
    {
        TimeUpdater.Now = DateTime.Parse(day);
        Assert.Equal(amount, Assert.Single(_missions.GetCompletionReward(0, 0)!).Amount);
    }

    /// <summary>
    /// The one row has 7 as XValue, 3 as NValue and 12.5 as PercentValue, so each expected text
    /// tells which column the type reads. A type that counts nothing shows an empty text.
    /// </summary>
    [Theory]
    [InlineData(QuestType.KillEnemyXByCounter, "3")]
    [InlineData(QuestType.KillEnemyXByPercent, "12.5%")]
    [InlineData(QuestType.KillEnemyByCounter, "7")]
    [InlineData(QuestType.ProtectX, "7%")]
    [InlineData(QuestType.RescuePOW, "")]
    public void Quests_show_what_they_count(QuestType type, string value) =>
        Assert.Equal(value, new QuestBlueprint().Fill($"ID,Type,XValue,NValue,PercentValue\n0,{type},7,3,12.5\n").GetStringQuestValue(0));

    [Fact]
    public void The_first_account_level_without_a_reward_is_the_highest()
    {
        var levels = new AccountLevelBlueprint().Fill("Level,Rank,Reward\n1,0,\n2,0,Coin:0:1\n3,1,Coin:0:1\n4,2,\n5,2,Coin:0:1\n");
        // Level 1 has no reward either, but does not end the search; level 4 does. Level 5 lies
        // beyond it and is not handed out, although it has a row and a reward.
        Assert.Equal(4, levels.GetMaxCountLevel());
        Assert.NotNull(levels.GetRewardAtLevel(3));
        Assert.Null(levels.GetRewardAtLevel(4));
        Assert.Null(levels.GetAccountLevelData(5));
        Assert.Equal([true, false], [levels.CheckNewRank(3), levels.CheckNewRank(4)]);
    }

    [Fact]
    public void Tuning_shows_what_the_next_level_adds()
    {
        var tuning = new VehicleTuningBlueprint().Fill("""
            ID,NodeID,Level,PassiveID,NodeData,ResourceRecord
            0,0,0,2,Attack:5,Coin:0:100
            ,,1,-1,"Attack:7.5,PowerUp:1",Coin:0:200
            ,,2,2,Attack:10,Coin:0:300
            ,1,0,-1,Def:3,"Coin:0:50,TuningKit:3:1"
            """);
        Assert.Null(tuning.GetTuningLevel(1, 0, 0));
        // Passive 2 stands at levels 0 and 2 of the node. At level 1 one of them is unlocked, and
        // at level 0 one is still locked.
        Assert.Equal((1, 1), (tuning[0].TuningCollection[0].GetAmountUnlockedPassiveID(2, 1), tuning[0].TuningCollection[0].GetAmountLockedPassiveID(2, 0)));
        // The difference to level 1 is told, not its value: Attack 7.5 - 5 = 2.5, and PowerUp 1 -
        // 0 = 1 because level 0 lacks it.
        Assert.Equal((2.5f, 1f), (tuning.GetNextBuff(0, 0, 0)[(int)BuffType.Attack], tuning.GetNextBuff(0, 0, 0)[(int)BuffType.PowerUp]));

        // From level 1 to 2 the text shows both values, and the second copy of passive 2 raises
        // that passive from 1 to 2. At level 2, the last, there is no step to show and the value
        // stands alone.
        var rows = tuning.GetNextBuff(0, new TuningNodeItem { ID = 0, Level = 1 });
        Assert.Equal("7.5 >> <color=#85BC61>10.0</color>", Assert.IsType<DataRollStat>(rows[0]).value);
        var passive = Assert.IsType<SkillNodeData>(rows[1]);
        Assert.Equal((2, 1, 2), (passive.passiveID, passive.currentLv, passive.nextLv));
        Assert.Equal("10.0", Assert.IsType<DataRollStat>(tuning.GetNextBuff(0, new TuningNodeItem { ID = 0, Level = 2 })[0]).value);
    }

    [Fact]
    public void Party_buffs_clamp_their_level()
    {
        var buffs = new VehiclePartyBuffBlueprint().Fill("VehicleID,PartyBuffID,PartyBuff,UnlockLevel\n0,0,Attack:0:1,5\n,1,Attack:0:2,10\n,2,Attack:0:3,20\n");
        // The result is the index of the last buff whose UnlockLevel is reached: 4 is below the
        // first, 5, and gives -1; 19 still gives the one of 10.
        Assert.Equal([-1, 1, 2], [buffs.GetLevelPartyBuff(0, 4), buffs.GetLevelPartyBuff(0, 19), buffs.GetLevelPartyBuff(0, 20)]);
        Assert.Equal([1, 3], [buffs.GetValueBuffOfPartyBuff(0, -5, 0), buffs.GetValueBuffOfPartyBuff(0, 99, 0)]);
        // The level is clamped before the step is taken: -1 becomes 0 and the next is 1, whose
        // value is 2, not 1. From the last level the value stays 3.
        Assert.Equal([2, 3], [buffs.GetNextValuePartyBuff(0, -1, 0), buffs.GetNextValuePartyBuff(0, 2, 0)]);
        // Here -1 is not clamped, so the next is the first buff with its level 5. After the last
        // one the answer is -1.
        Assert.Equal([5, 20, -1], [buffs.GetNextLevelToUpgrade(0, -1), buffs.GetNextLevelToUpgrade(0, 1), buffs.GetNextLevelToUpgrade(0, 2)]);
    }

    [Fact]
    public void The_passive_unlocked_last_is_the_later_of_equals()
    {
        var skills = new PlayerSkillBlueprint().Fill("""
            ID,PassiveID,OrderUI,UnlockLevel,PassiveStats,UpgradeCost
            0,0,3,1,"DPS:damage:%:10:12.5:15,Delay:wait:s:3:2:1","Coin:0:1,Coin:0:2"
            ,1,2,10,,
            ,2,1,10,,
            ,3,0,30,,
            """);
        // Passives 1 and 2 both unlock at level 10, and the later row wins. Passive 3 needs level
        // 30 and is left out.
        Assert.Equal(2, skills.GetLastPassiveIDWithLevel(0, 12));
        Assert.Equal([0, 1, 2], skills.GetAllPassiveIDsWithLevel(0, 12));
        // Three values make three levels, but two costs allow only two upgrades. Level 1 of the
        // first stat is 12.5, and passive 1, which has no stats, gives 0 instead of failing.
        Assert.Equal((3, 2, 12.5f, 0f),
            (skills.GetMaxLevelPassive(0, 0), skills.GetMaxUpgradableLevelPassive(0, 0), skills.GetStat(0, 0, 0, 1), skills.GetStat(0, 1, 0, 0)));
        // OrderUI is turned back into a passive: place 0 belongs to passive 3, and place 9 to
        // none.
        Assert.Equal([3, -1], [skills.GetPassiveIDByIDFromUI(0, 0), skills.GetPassiveIDByIDFromUI(0, 9)]);
        Assert.Equal(default, skills.GetUpgradeCostResource(0, 0, 2));
    }

    [Fact]
    public void A_battle_pass_counts_experience_and_draws_staff()
    {
        using var world = new World { Random = new RandomSource(1) };
        var pass = new PlayerBattlePassBlueprint().Fill("""
            BattlePassID,Milestones,Level,Exp,FreeReward,PremiumReward,LevelPrice
            0,"1,3",0,0,Coin:0:100,"Staff:5:1:2,Staff:6:1",Cash:0:10
            ,,1,100,Coin:0:50,Staff:7:1:1,Cash:0:10
            ,,2,250,Cash:0:5,Coin:0:1,Cash:0:20
            """);
        // A level is reached at exactly its Exp, so 99 is still level 0 and 100 is level 1. More
        // than the last level asks for stays at the last, whose gap to a next one is 0.
        Assert.Equal([0, 1, 2], [pass.GetLevelWithExp(0, 99), pass.GetLevelWithExp(0, 100), pass.GetLevelWithExp(0, 9999)]);
        Assert.Equal([150, 0], [pass.GetGapExpAtLevelToNext(0, 1), pass.GetGapExpAtLevelToNext(0, 2)]);
        Assert.Equal([new(ResourceType.Coin, 0, 150), new(ResourceType.Cash, 0, 5)], pass.GetAllCommonRewards(0));
        // Both ends are paid for, 10 for level 1 and 20 for level 2, and levels beyond the table
        // add nothing. A range that runs backwards costs the default, nothing.
        Assert.Equal(new(ResourceType.Cash, 0, 30), pass.GetTotalPriceBuyLevelToLevel(0, 1, 9));
        Assert.Equal(default, pass.GetTotalPriceBuyLevelToLevel(0, 2, 1));
        var staff = pass.GetPremiumRewardAtLevel(0, 0)!;
        Assert.Equal(2, staff.Length);
        // Two staff are drawn, and each may be either ID, so the check does not hang on the order
        // in which the seeded source picks them.
        Assert.All(staff, each => Assert.True(each is { Type: ResourceType.Staff, ItemID: 5 or 6, Amount: 1, Level: 0 }));
        Assert.Equal(ResourceType.Staff, pass.GetAllPremiumRewards(0)[0].Type);
    }

    /// <summary>
    /// The price is counted from the end of the list: the last refill left costs 40, and with three
    /// left it is the first price, 10. Four left would lie before the list of three and also cost
    /// 10; the limit of 5 per day plays no part.
    /// </summary>
    [Theory]
    [InlineData(3, 10)]
    [InlineData(1, 40)]
    [InlineData(4, 10)]
    public void Energy_gets_dearer_with_every_refill(int left, int price) =>
        Assert.Equal(price, new EnergyRefillBlueprint().Fill("ID,MaxFillPerDay,PriceByCashes\n0,5,\"10,20,40\"\n").GetCashPrice(left));
}

/*
 * Checks the life of a buff: adding, ticking, stacking, triggering, cooling down and ending, along
 * with the signals it hears and sends. Most tests read the trace of effect 1, where the words
 * stand in the order of the calls and are gone once read. Time moves just through run.Run, so
 * whatever is asserted right after an Add happened within that call. Tests that provoke errors
 * must collect them with TakeErrors, or the run fails at its end.
 */
using Drellix.Engine.Tests;
using Drellix.Game.Battle.Combat.BuffSystem;
using static Drellix.Game.Tests.Battle.Combat.BuffSystem.BuffRun;

namespace Drellix.Game.Tests.Battle.Combat.BuffSystem;

public sealed class BuffTests
{
    [Fact]
    public void A_buff_ticks_at_once_and_until_its_duration_is_over()
    {
        using var run = new BuffRun(Row(1, duration: 1, tick: 0.25f));
        run.Add(1);
        // The first tick comes within Add, before the trigger and the stack.
        Assert.Equal("add tick trigger +1", run.Trace);
        // Stops just short of the end, after the ticks at 0.25, 0.5 and 0.75 s.
        run.Run(0.98f);
        Assert.Equal("tick tick tick", run.Trace);
        // At 1 s the end comes without a fourth tick.
        run.Run(0.02f);
        Assert.Equal("end", run.Trace);
        run.Run(1);
        Assert.Equal("", run.Trace);
    }

    [Theory]
    [InlineData(BuffStackType.StackOverwrite, 1f, 1, 0.5f)]
    [InlineData(BuffStackType.StackOverwrite, 2.5f, 3, 0.5f)]
    [InlineData(BuffStackType.StackIndependent, 2f, 2, 0.5f)]
    [InlineData(BuffStackType.UnStackable, 9f, 1, 0f)]
    public void Adding_an_active_buff_again_stacks_or_refreshes_it(BuffStackType type, float most, int stacks, float left)
    {
        // A limit of 2.5 lets in a third stack. The stacking types start their second anew at 0.5
        // s and so have 0.5 s left at 1 s, while the unstackable one keeps its first time and is
        // over.
        using var run = new BuffRun(Row(1, type, most));
        var buff = run.Add(1);
        run.Run(0.5f);
        for (int i = 0; i < 4; i++) run.Add(1);
        Assert.Equal(stacks, buff.StackCount);
        run.Run(0.5f);
        // A buff that has ended counts as having 0 s left, whatever its TimeRemaining holds.
        Assert.Equal(left, buff.IsActive ? buff.TimeRemaining : 0, 0.01f);
    }

    [Fact]
    public void Independent_stacks_run_out_one_by_one_and_leave_the_buff_to_its_own_duration()
    {
        using var run = new BuffRun(Row(1, BuffStackType.StackIndependent, 3));
        var buff = run.Add(1);
        run.Run(0.5f);
        run.Add(1);
        _ = run.Trace;
        // At 1.1 s the stack from 0 s has run out, but the second Add at 0.5 s has stretched the
        // buff itself to 1.5 s.
        run.Run(0.6f);
        Assert.Equal(("-1", 1, true), (run.Trace, buff.StackCount, buff.IsActive));
        // At 1.6 s the last stack and the buff's own time are both over, and the stack is told
        // first.
        run.Run(0.5f);
        Assert.Equal(("-1 end", 0, false), (run.Trace, buff.StackCount, buff.IsActive));
    }

    [Fact]
    public void A_buff_comes_back_only_after_its_cooldown()
    {
        // The buff ends within Add, so its cooldown of 1 s is what holds back the second attempt
        // at 0.9 s. The third comes at 1.1 s.
        using var run = new BuffRun(Row(1, end: BuffEventType.Immediately, cooldown: 1));
        run.Add(1);
        Assert.Equal("add trigger +1 end", run.Trace);
        run.Run(0.9f);
        run.Add(1);
        Assert.Equal("", run.Trace);
        run.Run(0.2f);
        run.Add(1);
        Assert.Equal("add trigger +1 end", run.Trace);
    }

    [Fact]
    public void One_that_waits_for_its_trigger_starts_its_time_with_it()
    {
        using var run = new BuffRun(Row(1, active: BuffActiveType.OnTrigger, trigger: BuffEventType.OnGunAttack));
        var buff = run.Add(1);
        // Twice the duration passes without an end, because the buff is added but not yet active.
        run.Run(2);
        Assert.Equal(("add", true, false), (run.Trace, buff.IsAdded, buff.IsActive));
        run.Holder.TriggerBuffs(BuffEventType.OnGunAttack);
        // A second trigger writes the same words, yet the count stays at the limit of 1.
        run.Holder.TriggerBuffs(BuffEventType.OnGunAttack);
        Assert.Equal(("trigger +1 trigger +1", 1), (run.Trace, buff.StackCount));
        run.Run(1);
        Assert.Equal("end", run.Trace);
    }

    /// <summary>The deadly effect stands between two that write what they are told.</summary>
    [Theory]
    [InlineData(DeadlyEffect.AtAdd, "add end end")]
    [InlineData(DeadlyEffect.AtTick, "add add tick end end")]
    [InlineData(DeadlyEffect.AtTrigger, "add add tick tick trigger end end")]
    public void One_that_kills_its_holder_at_once_is_over_and_can_come_again(int moment, string told)
    {
        // The words show where the round broke off. With AtAdd the last effect hears no "add" but
        // still gets its "end"; with AtTick it misses the tick, and with AtTrigger the trigger.
        using var run = new BuffRun(Row(1, tick: 0.25f, effects: [1, 2, 1]));
        run.Add(2, new BuffEffectRecord { EffectScript = nameof(DeadlyEffect), IntValue1 = moment });
        // The second pass must read the same, so the forced end leaves nothing that keeps the id
        // from being added again.
        for (int i = 0; i < 2; i++)
        {
            var buff = run.Add(1);
            run.Run(0.5f);
            Assert.Equal((told, true), (run.Trace, buff.IsEnded));
        }
    }

    [Fact]
    public void Buffs_hear_of_others_by_id_and_stacks_and_of_their_end()
    {
        // Buff 1 waits for buff 3 to reach two stacks, and buff 2 ends when buff 3 is lost. Buff 3
        // has no effects, so the trace holds just what the two listeners write.
        using var run = new BuffRun(
            Row(1, trigger: BuffEventType.OnBuffAdd, triggerValues: [3, 2], duration: 9),
            Row(2, trigger: BuffEventType.None, end: BuffEventType.OnBuffLost, endValues: [3], duration: 9),
            Row(3, most: 3, effects: []));
        run.Add(1);
        run.Add(2);
        run.Add(3);
        Assert.Equal("add add", run.Trace);
        run.Add(3);
        Assert.Equal("trigger +1", run.Trace);
        // The third stack must not trigger buff 1 again: the count has to equal 2, not just reach
        // it. The trace read after the run would show it.
        run.Add(3);
        run.Run(1);
        Assert.Equal("end", run.Trace);
        Assert.False(run.Holder.HasActiveBuff(2));
    }

    [Fact]
    public void Two_that_end_or_cast_each_other_come_to_an_end()
    {
        // Buffs 1 and 2 end when the other is lost. Buff 3 carries effect 4, which casts buff 4,
        // and that carries effect 3, which casts buff 3 again.
        using var run = new BuffRun(
            Row(1, end: BuffEventType.OnBuffLost, endValues: [2]), Row(2, end: BuffEventType.OnBuffLost, endValues: [1]),
            Row(3, effects: [4]), Row(4, effects: [3]));
        run.Add(3, new BuffEffectRecord { EffectScript = "CastBuffEffect", IntValue1 = 3 });
        run.Add(4, new BuffEffectRecord { EffectScript = "CastBuffEffect", IntValue1 = 4 });
        run.Add(1);
        run.Add(2);
        _ = run.Trace;
        // The end of 1 ends 2, whose loss reaches 1 again. One "end" from each shows that the
        // circle stops there.
        run.Holder.EndBuff(1);
        Assert.Equal("end end", run.Trace);

        run.Add(3);
        run.Add(3);
        // Ended buffs 1 and 2 are still in the list, and 4 stands before 3, which cast it. Two
        // adds leave a single error.
        Assert.Equal([1, 2, 4, 3], run.Holder.Buffs.Select(buff => buff.BuffRecord.ID));
        Assert.StartsWith("Buff 3 casts itself", Assert.Single(run.TakeErrors()));
    }

    [Fact]
    public void Chance_is_asked_once_for_each_application()
    {
        using var run = new BuffRun(Row(1, addCondition: 1, end: BuffEventType.Immediately));
        run.Add(1, new BuffConditionRecord { ConditionScript = "ChanceCondition", IntValue1 = 50 });
        // With a chance of 50 a draw must lie below 50, so 50 fails and 49 passes. A second draw
        // in any Add would shift the script and change the pattern.
        run.World.Random = new ScriptedRandom(50, 49, 50, 0);
        string[] told = [.. Enumerable.Range(0, 4).Select(_ =>
        {
            run.Add(1);
            return run.Trace;
        })];
        Assert.Equal(["", "add trigger +1 end", "", "add trigger +1 end"], told);
    }

    [Fact]
    public void Swaps_and_deaths_end_the_buffs_that_are_marked_for_them()
    {
        using var run = new BuffRun(Row(1, endsWithSwap: true), Row(2, end: BuffEventType.OnPlayerDie), Row(3));
        // No time passes in this test, so none of the buffs can end by its duration of 1 s.
        for (int id = 1; id <= 3; id++) run.Add(id);
        run.Signals.Fire<BeforeSwapPlayerSignal>();
        Assert.Equal((false, true), (run.Holder.HasActiveBuff(1), run.Holder.HasActiveBuff(2)));
        run.Signals.Fire<PlayerDieSignal>();
        Assert.Equal((false, true), (run.Holder.HasActiveBuff(2), run.Holder.HasActiveBuff(3)));
    }

    [Fact]
    public void The_battle_screen_hears_of_the_icon_the_time_and_the_end()
    {
        // The icon is told once for two adds. The first countdown already says x2, so adding alone
        // sends none, and the end is told as -1 with no stacks.
        using var run = new BuffRun(Row(7, isShown: true, most: 2, duration: 0.04f));
        var heard = new List<string>();
        run.Signals.Subscribe<ActiveBuffSignal>(signal => heard.Add($"{signal.ID} {signal.BuffType} {signal.FromBuffSystem}"));
        run.Signals.Subscribe<BuffCountDownSignal>(signal => heard.Add($"{signal.ID}: {signal.timeRemaining:0.00} x{signal.stackCount}"));
        run.Add(7);
        run.Add(7);
        run.Run(0.04f);
        Assert.Equal(["7 StatsChange True", "7: 0.04 x2", "7: 0.02 x2", "7: -1.00 x0"], heard);
    }

    [Fact]
    public void A_row_that_names_nothing_makes_no_buff()
    {
        // Buff 1 names an effect that is not registered, and buff 2 has no row. Each leaves one
        // error and no buff.
        using var run = new BuffRun(Row(1, effects: [99]));
        run.Add(1);
        run.Add(2);
        Assert.Empty(run.Holder.Buffs);
        Assert.Equal(2, run.TakeErrors().Length);
    }
}

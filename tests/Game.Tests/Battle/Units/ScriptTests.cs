/*
 * Runs short scripts on a test unit, breaks into them by a stop, a patrol, a jump or a replaced
 * action, and checks that nothing runs too early, twice or after the stop. The scripts call Add on
 * the unit's root, and ScriptedUnit.Count tells how often that has happened. A test lets a script
 * run into the middle of an action, interferes, and compares the count before and after more time
 * has passed.
 */
namespace Drellix.Game.Tests.Battle.Units;

/// <summary>What becomes of a script whose actions are cut short.</summary>
public sealed class ScriptTests : IDisposable
{
    /// <summary>
    /// The actions in a MasterAction follow each other, so a count of 1 means that the script has
    /// got past all that stands before Add. Where a wait of 9 seconds comes last, it keeps the
    /// script from starting over and adding again during the test. Busy has only 0.2 s there, as it
    /// is meant to go on counting.
    /// </summary>
    static readonly Lazy<ContentIndex> _content = new(static () => ScriptedUnit.ContentWith("""
        <Template name="Busy" is="Scripted">
          <Change what="#Script"><MasterAction><actions><InvokeEventAction event="#root.Add"/> <WaitAction timeToWait="0.2"/></actions></MasterAction></Change>
        </Template>
        <Template name="Waiting" is="Scripted">
          <Change what="#Script">
            <MasterAction>
              <actions>
                <WaitConditionAction endCondition="new EndAfterSecondCondition"/> <InvokeEventAction event="#root.Add"/> <WaitAction timeToWait="9"/>
              </actions>
            </MasterAction>
          </Change>
        </Template>
        <Template name="Calling" is="Scripted">
          <Change what="#Script">
            <MasterAction>
              <actions>
                <FireAggroSignalAction endCondition="new EndAfterSecondCondition"/> <InvokeEventAction event="#root.Add"/> <WaitAction timeToWait="9"/>
              </actions>
            </MasterAction>
          </Change>
        </Template>
        <Template name="Contrary" is="Waiting">
          <Change what="#Script">
            <WaitConditionAction>
              <endCondition>
                <InverseOtherCondition><condition><InverseOtherCondition condition="new EndAfterSecondCondition"/></condition></InverseOtherCondition>
              </endCondition>
            </WaitConditionAction>
          </Change>
        </Template>
        <Template name="Switching" is="Waiting">
          <Change what="#Script">
            <WaitConditionAction>
              <endCondition>
                <SwitchConditionWhenActionEnd baseCondition="new EndAfterSecondCondition" conditionSwitchTo="new AlwaysTrueCondition" linkedAction="#Idle"/>
              </endCondition>
            </WaitConditionAction>
          </Change>
          <Object name="Idle"><WaitAction/></Object>
        </Template>
        <Template name="Jumping" is="Scripted">
          <Change what="#Script">
            <MasterAction><actions><InvokeOverTimeAction/> <InvokeEventAction event="#root.Add"/> <WaitAction timeToWait="9"/></actions></MasterAction>
          </Change>
        </Template>
        <Template name="Changed" is="Scripted">
          <Change what="#Script">
            <MasterAction>
              <actions>
                <SequenceAction loopTimes="1"><actions><InvokeOverTimeAction interval="0.1" event="#root.Add"/></actions></SequenceAction>
              </actions>
            </MasterAction>
          </Change>
          <Object name="Other"><SequenceActionUpdater randomAction="#Script" newAction="#Other"/> <WaitAction/></Object>
        </Template>
        <Template name="Turning" is="Scripted">
          <Change what="#Script">
            <MasterAction>
              <actions>
                <HelicopterAimToTargetAction rotateBody="#RotateBody" target="#root" endAfter="0.8" stopCondition="new EndAfterSecondCondition time=0.2"/>
                <WaitAction timeToWait="2"/> <InvokeEventAction event="#root.Add"/>
              </actions>
            </MasterAction>
          </Change>
        </Template>
        <Template name="Quick" is="Scripted">
          <Change what="#Script">
            <MasterAction>
              <actions>
                <SameTimeFrequentlyAction loopTimes="1" actionsInOneLoop="3"><listActions><InvokeEventAction/></listActions></SameTimeFrequentlyAction>
                <WaitAction timeToWait="0.5"/> <InvokeEventAction event="#root.Add"/> <WaitAction timeToWait="9"/>
              </actions>
            </MasterAction>
          </Change>
        </Template>
        """));

    readonly BattleRun _battle = new(content: _content.Value);

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void A_unit_that_joins_a_patrol_lets_its_own_script_rest()
    {
        var unit = ScriptedUnit.Start(_battle, "Busy", 0.5f);
        unit.SetPatrolEnable(true, forceAggro: false);
        // Read only after the patrol has begun, so that earlier calls do not matter. In the second
        // that follows, a script still at work would add about five more.
        int before = ScriptedUnit.Count(unit);
        _battle.Run(1);
        Assert.Equal(before, ScriptedUnit.Count(unit));
        unit.SetPatrolEnable(false, forceAggro: false);
        _battle.Run(0.5f);
        Assert.True(ScriptedUnit.Count(unit) > before);
    }

    /// <summary>Each of them waits a second.</summary>
    [Theory]
    [InlineData("Waiting")]
    [InlineData("Calling")]
    [InlineData("Contrary")]
    [InlineData("Switching")]
    public void A_wait_that_was_cut_short_begins_anew(string template)
    {
        var unit = ScriptedUnit.Start(_battle, template, 0.6f);
        // Stopped 0.6 s into a wait of one second. If the wait kept its old time, the 0.7 s after
        // the restart would make 1.3 and the count would be 1 already. Begun anew, it is still 0
        // at 0.7 and becomes 1 by 1.2. Contrary turns its condition round twice, so it must behave
        // just like Waiting.
        unit.StopActions();
        _battle.Run(0.6f);
        unit.StartActions();
        _battle.Run(0.7f);
        Assert.Equal(0, ScriptedUnit.Count(unit));
        _battle.Run(0.5f);
        Assert.Equal(1, ScriptedUnit.Count(unit));
    }

    [Fact]
    public void A_jump_runs_nothing_of_what_it_leaves_out()
    {
        var unit = ScriptedUnit.Start(_battle, "Jumping", 0.3f);
        // Index 2 is the long wait at the end. The jump leaves out the Add at index 1, so the
        // count has to stay at 0.
        unit.Get<ActsControl>()!.ForceRunLoopActionAtIndex(2);
        _battle.Run(0.3f);
        Assert.Equal(0, ScriptedUnit.Count(unit));
    }

    [Fact]
    public void An_action_that_was_replaced_while_it_ran_stops_with_the_script()
    {
        var unit = ScriptedUnit.Start(_battle, "Changed", 0.3f);
        // Swaps the action inside the sequence while the old one is still calling Add every 0.1 s.
        // Stopping the script must reach the old action too, although the sequence no longer holds
        // it; otherwise about five more calls would follow in half a second.
        unit.Object.GetBelow<SequenceActionUpdater>()!.DoUpdateJob();
        unit.StopActions();
        int before = ScriptedUnit.Count(unit);
        _battle.Run(0.5f);
        Assert.Equal(before, ScriptedUnit.Count(unit));
    }

    /// <summary>Before its time, or as soon as it begins. What follows would else run too early.</summary>
    [Theory]
    [InlineData("Turning", 1.8f)]
    [InlineData("Quick", 0.3f)]
    public void An_action_ends_once(string template, float seconds)
    {
        // Turning stops aiming after 0.2 s by its condition and then waits 2 s, so Add comes at
        // about 2.2: not yet at 1.8, but once by 2.5. If the aiming ended a second time at its own
        // 0.8, that would cut the wait short. Quick ends its first action at once and waits 0.5 s,
        // so the count is 0 at 0.3 and 1 at 1.0.
        var unit = ScriptedUnit.Start(_battle, template, seconds);
        Assert.Equal(0, ScriptedUnit.Count(unit));
        _battle.Run(0.7f);
        Assert.Equal(1, ScriptedUnit.Count(unit));
    }
}

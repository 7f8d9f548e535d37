/*
 * Runs small scripts on units in a battle and checks what happens when their course changes under
 * way. The scripts are templates that raise the unit's Add event at a chosen point, and
 * ScriptedUnit.Count tells the tests how often it came. Each test starts a unit, lets time pass,
 * often takes 60 percent of its health, and compares the count or the list of living enemies.
 */
namespace Drellix.Game.Tests.Battle.Bosses;

/// <summary>What changes a boss's script while it runs.</summary>
public sealed class PhaseChangeTests : IDisposable
{
    /// <summary>
    /// Built on first use and shared by the tests, while xUnit makes a new instance of the class,
    /// and so a new battle, for each test.
    /// </summary>
    static readonly Lazy<ContentIndex> _content = new(static () => ScriptedUnit.ContentWith("""
        <Template name="Changing" is="Scripted">
          <Change what="#Script">
            <MasterAction>
              <actions>
                <SameTimeFrequentlyWithChangePhaseAction numberOfActionActing="2" changePhaseEvent="#root.Add">
                  <listActions><WaitAction timeToWait="0.5"/> <WaitAction timeToWait="2"/></listActions>
                </SameTimeFrequentlyWithChangePhaseAction>
              </actions>
            </MasterAction>
          </Change>
        </Template>
        <Template name="Choosing" is="Scripted">
          <Change what="#Script">
            <MasterAction loopTimes="1">
              <actions>
                <RandomAction loopTimes="6" nonDuplicatePrevious="true">
                  <actions>
                    <Item><action><WaitAction timeToWait="0.1"/></action></Item>
                    <Item><action><InvokeEventAction event="#root.Add"/></action></Item>
                  </actions>
                </RandomAction>
              </actions>
            </MasterAction>
          </Change>
        </Template>
        <Template name="Growing" is="Scripted">
          <Change what="#Script">
            <SametimeActionAdder sameTimeAction="#Pair" newActions="#Third"/> <InvokeEventAction as="Third" event="#root.Add"/>
            <MasterAction>
              <actions>
                <SameTimeAction as="Pair" loopTimes="2">
                  <actions><InvokeEventAction delayStart="0.2" event="#Script.DoUpdateJob"/> <WaitAction timeToWait="0.5"/></actions>
                </SameTimeAction>
                <WaitAction timeToWait="9"/>
              </actions>
            </MasterAction>
          </Change>
        </Template>
        <Template name="HurtEarly" is="Scripted">
          <ActsControl loopingActions="#Script, #Next"/> <ActsPhaseChanger condition="new HealthChanger triggerHealth=0.5"/>
          <Object name="Next">
            <MasterAction><actions><WaitAction timeToWait="0.5"/> <InvokeEventAction event="#root.Add"/> <WaitAction timeToWait="9"/></actions></MasterAction>
          </Object>
        </Template>
        <Template name="Hiding" is="HurtEarly">
          <Change what="#Script">
            <MasterAction>
              <actions><TargetableAction enemy="#root"/> <WaitAction timeToWait="9"/> <TargetableAction enemy="#root" isTargetable="true"/></actions>
            </MasterAction>
          </Change>
        </Template>
        """));

    readonly BattleRun _battle = new(content: _content.Value);

    public void Dispose() => _battle.Dispose();

    [Fact]
    public void The_phase_changes_once_the_last_attack_has_ended()
    {
        // The two waits of the script last 0.5 and 2 seconds. At 1.2 seconds the short one is
        // over, and at 1.8 the long one still runs, so the count is 0 although health is already
        // down; four seconds later the change has come, once.
        var unit = ScriptedUnit.Start(_battle, "Changing", 1.2f);
        unit.TakeDamageByHealthPercent(60, KilledBy.Other, WMGunType.Neutral);
        _battle.Run(0.6f);
        Assert.Equal(0, ScriptedUnit.Count(unit));
        _battle.Run(4);
        Assert.Equal(1, ScriptedUnit.Count(unit));
    }

    [Fact]
    public void An_attack_that_may_not_repeat_itself_makes_room_for_the_next()
    {
        var unit = ScriptedUnit.Start(_battle, "Choosing", 2);
        // Six turns without a repeat have to alternate between the two choices, so three of them
        // raise Add, whichever comes first.
        Assert.Equal(3, ScriptedUnit.Count(unit));
    }

    /// <summary>Those that run do not wait for it.</summary>
    [Fact]
    public void An_attack_that_joins_others_comes_with_their_next_turn()
    {
        // The first turn of the pair adds the third action at 0.2 seconds and ends at 0.5. At 0.4
        // seconds Add has therefore not come, and the second turn raises it. That turn adds the
        // action again, but with two loops no third turn follows to run it twice.
        var unit = ScriptedUnit.Start(_battle, "Growing", 0.4f);
        Assert.Equal(0, ScriptedUnit.Count(unit));
        _battle.Run(1);
        Assert.Equal(1, ScriptedUnit.Count(unit));
    }

    /// <summary>Else no gun would find it any more, and the fight would never end.</summary>
    [Fact]
    public void A_boss_that_has_hidden_can_be_aimed_at_in_its_next_phase()
    {
        // The script hides the unit and would show it again after a wait of 9 seconds. The damage
        // leaves 40 percent of health, below the trigger of 0.5 inherited from HurtEarly, so the
        // phase changes during that wait and the script never gets to its last action.
        var unit = ScriptedUnit.Start(_battle, "Hiding", 0.5f);
        Assert.DoesNotContain(unit, _battle.Level.AliveEnemies);
        unit.TakeDamageByHealthPercent(60, KilledBy.Other, WMGunType.Neutral);
        _battle.Run(0.5f);
        Assert.Contains(unit, _battle.Level.AliveEnemies);
    }

    [Fact]
    public void A_phase_that_is_reached_before_the_script_starts_runs_once()
    {
        // Put leaves the script unstarted, so the health falls below the trigger before
        // StartActions is called. The next phase raises Add after 0.5 seconds and then waits 9, so
        // one run of it gives one Add within the 3 seconds, and a second run would show as
        // another.
        var unit = _battle.Put("HurtEarly", 10, 14);
        _battle.Run(0.1f);
        unit.TakeDamageByHealthPercent(60, KilledBy.Other, WMGunType.Neutral);
        _battle.Run(0.2f);
        unit.StartActions();
        _battle.Run(3);
        Assert.Equal(1, ScriptedUnit.Count(unit));
    }
}

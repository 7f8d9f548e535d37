using Drellix.Game.Tests.Battle.Bosses;

namespace Drellix.Game.Tests.Battle;

/// <summary>A unit whose script each test writes by itself, as a copy of "Scripted". It counts the calls of its "Add".</summary>
static class ScriptedUnit
{
    const string Template = """
        <Template name="Scripted" layer="Enemy">
          <ActionInstaller/> <BaseBoss id="10000" isBoss="true"/> <EmptyAnimator/> <Body/> <CircleCollider radius="0.5"/> <Counter/>
          <ActsControl loopingActions="#Script"/>
          <Object name="RotateBody"/> <Object name="Script"><MasterAction/></Object>
        </Template>

        """;

    /// <param name="copies">Templates of the test.</param>
    public static ContentIndex ContentWith(string copies) => BattleRun.ContentWith(Template + copies);

    /// <param name="seconds">That its script has run by then.</param>
    public static BaseEnemy Start(BattleRun battle, string template, float seconds)
    {
        var unit = battle.Put(template, 10, 14);
        battle.Run(0.1f);
        unit.StartActions();
        battle.Run(seconds);
        return unit;
    }

    public static int Count(BaseEnemy unit) => unit.Get<Counter>()!.Count;
}

/*
 * Fires a bullet near the squad and checks, by counters on its two child objects, whether it ended
 * by running out of life time or by touching something.
 */
using Drellix.Game.Tests.Battle.Bosses;

namespace Drellix.Game.Tests.Battle.Projectiles;

public sealed class ShotCallTests
{
    const string Shot = """
        <Template name="Shot" is="EnemyBullet" enemy="29">
          <EnemyBulletBaseVly remove="true"/> <EnemyBulletBaseWithEventMark enemyId="29" onLifeTimeEndEvent="#Late.Add" onTriggerEvent_Any="#Touched.Add"/>
          <Object name="Late"><Counter/></Object> <Object name="Touched"><Counter/></Object>
        </Template>
        """;

    [Theory]
    [InlineData(0, 0.1f, 0, 1)]
    [InlineData(25, 20, 1, 0)]
    public void A_shot_tells_how_it_has_ended(float distance, float seconds, int late, int touched)
    {
        using var battle = new BattleRun(content: BattleRun.ContentWith(Shot));
        // Offset 0 puts the bullet on the squad, so it must touch within 0.1 seconds. At 25 units
        // it meets nothing and has 20 seconds to run out.
        var shot = PoolServices.SpawnBullet(battle.World.Content.Template("Shot")!, battle.Squad.Transform.Position + new Vector3(0, distance, 0))!;
        VlyUtil.ShotBullet(shot, 1, 0);
        battle.RunUntil(() => !shot.IsActive, seconds);
        Assert.Equal((late, touched), (Count("Late"), Count("Touched")));

        int Count(string name) => shot.Transform.Find(name)!.Object.Get<Counter>()!.Count;
    }
}

namespace Drellix.Game.Tests.Battle.Combat.BuffSystem;

public sealed class BuffTableTests
{
    /// <summary>On the squad and on an enemy: an effect that finds nothing to work on must do nothing.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_buff_of_the_tables_runs_its_course(bool isSquad)
    {
        using var run = new BuffRun();
        var holder = isSquad ? run.Holder : (BaseEnemy)new SceneObject("Unit").Add(new BaseEnemy { Id = 1 });
        foreach (int id in run.World.Project.Resolve<BuffBlueprints>().Keys)
        {
            holder.AddBuff(id, holder, holder);
            Assert.True(holder.HasBuff(id), $"Buff {id} was not made.");
            run.Run(0.6f);
            holder.AddBuff(id, holder, holder);
            holder.ForceEndBuffs();
        }
    }
}

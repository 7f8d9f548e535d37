namespace Drellix.Game.Tests.Battle;

public sealed class RammingTests
{
    public sealed class Post : AssaultKnockBackListener
    {
        public int Rams { get; private set; }

        public override void TakeDame(float damage, WMGunType damageClass) => Rams++;
    }

    /// <summary>The push from the first post ends between two others, of which one goes away.</summary>
    [Fact]
    public void What_is_touched_during_a_push_is_rammed_after_it_though_something_else_was_left()
    {
        using var battle = new BattleRun(content: BattleRun.ContentWith("""
            <Template name='RamPost' layer='Construct'><ConstructInstaller/> <Post/> <BoxCollider size='2'/></Template>
            """));
        var squad = battle.Squad.Transform.Position;
        var ahead = Put(0, 2.4f);
        Post left = Put(-1.2f, -2.6f), right = Put(1.2f, -2.6f);
        battle.World.Input.PressKey(Key.W);
        battle.RunUntil(() => ahead.Rams == 1, 2);
        battle.World.Input.ReleaseKey(Key.W);
        battle.Run(0.8f);
        right.Object.SetActive(false);
        battle.Run(0.1f);
        Assert.Equal(0, left.Rams);
        battle.RunUntil(() => left.Rams == 1, 1);

        Post Put(float x, float y)
        {
            var post = battle.World.Content.Make("RamPost", battle.Level.Transform)!;
            post.Transform.Position = squad + new Vector3(x, y, 0);
            return post.Get<Post>()!;
        }
    }
}

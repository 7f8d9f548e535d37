/*
 * Checks what happens when the squad's vehicle meets things by driving into them: rams against
 * posts, the stop before an obstacle and how the model is drawn back there, and which meshes are
 * kept when a truck rams it. The posts use a listener that counts rams in place of taking damage,
 * so the tests can tell exactly when a ram falls.
 */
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
        // The squad rams the post ahead and is pushed back towards the other two. With boxes 2
        // wide at x -1.2 and 1.2, the gap between them is just 0.4, so the vehicle touches both.
        var ahead = Put(0, 2.4f);
        Post left = Put(-1.2f, -2.6f), right = Put(1.2f, -2.6f);
        battle.World.Input.PressKey(Key.W);
        battle.RunUntil(() => ahead.Rams == 1, 2);
        battle.World.Input.ReleaseKey(Key.W);
        battle.Run(0.8f);
        // Leaving one post while still touching the other must not make the vehicle forget the one
        // it touches.
        right.Object.SetActive(false);
        battle.Run(0.1f);
        // No ram yet, as the push is still going on; it has to follow within the next second.
        Assert.Equal(0, left.Rams);
        battle.RunUntil(() => left.Rams == 1, 1);

        Post Put(float x, float y)
        {
            var post = battle.World.Content.Make("RamPost", battle.Level.Transform)!;
            post.Transform.Position = squad + new Vector3(x, y, 0);
            return post.Get<Post>()!;
        }
    }

    /// <summary>What stops it is shorter than the vehicle looks.</summary>
    [Theory]
    [InlineData(Layers.Obstacle)]
    [InlineData(Layers.PathBlock)]
    [InlineData(Layers.Water)]
    public void No_vehicle_hangs_over_what_stops_it(int layer)
    {
        using var battle = new BattleRun();
        var squad = battle.Squad.Transform;
        var pit = new SceneObject("Pit") { Layer = layer };
        pit.Transform.Position = squad.Position + new Vector3(0, 4, 0);
        pit.Add<BoxCollider>().Size = new Vector2(6, 2);
        battle.Drive(Key.W, 1);
        battle.Run(0.3f);
        float drawnBack = squad.Position.Y - battle.Squad.ModelTrans.Position.Y;
        // The pit is 2 high, so its near edge lies 1 below its middle. The vehicle has to stop 0.7
        // to 0.8 before that edge.
        Assert.InRange(pit.Transform.Position.Y - 1 - squad.Position.Y, 0.7f, 0.8f);
        Assert.InRange(drawnBack, 0.6f, 0.8f);
        battle.Drive(Key.S, 0.6f);
        // The model is shifted only while something blocks the way; after backing off it sits on
        // the vehicle's position again.
        Assert.Equal(squad.Position, battle.Squad.ModelTrans.Position);
    }

    [Fact]
    public void A_truck_that_rams_the_vehicle_is_drawn_below_it()
    {
        using var battle = new BattleRun();
        var truck = battle.Put("RamTruck", 10, 30);
        battle.Run(0.1f);
        var vehicle = battle.Squad.ModelTrans.Object.GetAllBelow<Mesh>();
        // Assert.All passes on an empty list, so the vehicle must be shown to have meshes first.
        Assert.NotEmpty(vehicle);
        Assert.All(vehicle, static look => Assert.True(look.IsKept));
        Assert.All(truck.Object.GetAllBelow<Mesh>(), static look => Assert.False(look.IsKept));
    }
}

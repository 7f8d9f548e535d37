using Drellix.Engine.Tests.Content;

namespace Drellix.Engine.Tests.Physics;

public class PhysicsContentTests : ContentTest
{
    [Fact]
    public void Templates_hold_bodies_shapes_grids_and_curves()
    {
        Use("""
            <Template name='Level'>
              <PathGrid size='10 20' node='1' layers='Obstacle, Construct'/>
              <Object name='Wall' layer='Obstacle' at='5 5'><BoxCollider size='4 1'/></Object>
              <Object name='Road'><Curve points='9 3, 9 20, 14 34' closed='true'/></Object>
              <Object name='Gas' at='2 8'><PolygonCollider points='0 0, 2 0, 0 2' trigger='true'/></Object>
              <Object name='Unit' layer='Enemy' at='5 1'><Body/> <CircleCollider radius='0.4'/> <PathAgent maxSpeed='5' turnsObject='false'/></Object>
            </Template>
            """);
        var level = World.Content.Make("Level")!;
        Assert.Equal(3, level.GetBelow<PathCurve>()!.Count);
        var unit = level.GetBelow<PathAgent>()!;
        unit.GoTo(new Vector3(5, 9, 0));
        World.Loop.Steps(200);
        Assert.Equal(new Vector3(5, 9, 0), unit.Transform.Position);
        Assert.False(World.Physics.Ray(new Vector2(3.5f, 9.5f), Vector2.UnitX, 0.3f, -1, out _));
        Assert.True(World.Physics.Ray(new Vector2(2.2f, 8.2f), Vector2.UnitX, 0.3f, -1, out _));
    }
}

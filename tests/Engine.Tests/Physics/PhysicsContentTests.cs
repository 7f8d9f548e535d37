/*
 * Builds levels from template text and checks that the physics and path components in them work
 * together once the world runs. Use registers the templates and Make creates a level from one of
 * them; the tests then step the loop and query the world's physics and paths.
 */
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
        // The wall covers x 3 to 7 and y 4.5 to 5.5, right across the straight way from (5, 1), so
        // the agent has to walk round it to arrive.
        unit.GoTo(new Vector3(5, 9, 0));
        World.Loop.Steps(200);
        Assert.Equal(new Vector3(5, 9, 0), unit.Transform.Position);
        // The gas is a triangle with corners (2, 8), (4, 8) and (2, 10). This start lies inside
        // its bounds but beyond the slanted side; the next one lies within the triangle.
        Assert.False(World.Physics.Ray(new Vector2(3.5f, 9.5f), Vector2.UnitX, 0.3f, -1, out _));
        Assert.True(World.Physics.Ray(new Vector2(2.2f, 8.2f), Vector2.UnitX, 0.3f, -1, out _));
    }

    [Fact]
    public void Joined_walls_of_a_map_are_one_solid_without_seams_and_block_the_path_grid()
    {
        Use("""
            <Template name='Rock' layer='Obstacle'><BoxCollider size='2'/></Template>
            <Template name='Camp'>
              <PathGrid size='8 6'/>
              <Map>
                <Object char='#' is='Rock' join='true'/>
                <rows>
                  ....
                  .###
                  ....
                </rows>
              </Map>
            </Template>
            """);
        var camp = World.Content.Make("Camp")!;
        var wall = Assert.Single(camp.GetAllBelow<BoxCollider>());
        // Each character stands for 2 units, so the three rocks span x 2 to 8 and y 2 to 4; the
        // bounds add 0.01 on each side.
        Assert.Equal(new Bounds(new Vector3(1.99f, 1.99f, 0), new Vector3(8.01f, 4.01f, 0)), wall.Bounds);
        World.Loop.Steps(1);
        // The point asked for is inside the wall. The free node to the left is 0.9 away, the one
        // above 1.1.
        Assert.Equal(new Vector3(1.5f, 3.5f, 0), World.Paths.Nearest(new Vector3(2.4f, 3.4f, 0))?.Position);
    }
}

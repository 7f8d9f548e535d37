/*
 * Checks a map of nodes joined by lines, on a small scene written as markup. The constructor opens
 * the room and runs two frames, after which NodeMap can be asked for nodes and lines by node id.
 * One test measures the pieces of a bent line, the other lets the map scroll to a node and tap it.
 */
using Drellix.Game.Tests.App;

namespace Drellix.Game.Tests.UI.Base;

/// <summary>
/// Adds nothing to its base and gives the markup below a class to name, as NodeMap does.
/// </summary>
public sealed class MapNode : NodeBaseUI;

public sealed class NodeMap : NodeBaseUIManager;

public sealed class NodeMapTests : IDisposable
{
    /// <summary>
    /// The panel is 2000 high in a sheet of 600, so a node at -900 starts out of view. The lines
    /// stand before the nodes they name with "#", and the second has a bend at 150, -900.
    /// </summary>
    readonly GameRun _game = new("""
        <Scene name="Room"><Object is="Sheet"/></Scene>
        <View name="Piece" style="none" size="18"><BaseLine/></View>
        <View name="Node" params="id" size="100"><MapNode nodeID="{id}"/><Button name="selfBtn" anchor="fill"/></View>
        <View name="Line" params="from, to, bends=" size="0">
          <LineBaseConnection from="{from}" to="{to}" connectPoints="{bends}" baseLine="Piece" width="20"/>
        </View>
        <View name="Sheet" size="400 600">
          <Scroll anchor="fill">
            <Panel size="400 2000">
              <NodeMap/>
              <Object is="Line" from="#Low" to="#High"/> <Object is="Line" from="#Low" to="#Side" bends="150 -900"/>
              <Object name="Low" is="Node" id="7" at="0 -900"/> <Object name="High" is="Node" id="2" at="0 900"/>
              <Object name="Side" is="Node" id="3" at="150 0"/>
            </Panel>
          </Scroll>
        </View>
        """);

    public NodeMapTests()
    {
        _game.Open("Room");
        _game.World.Loop.Frames(2);
    }

    NodeMap Map => _game.World.Scenes.FindFirst<NodeMap>()!;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_line_goes_around_its_corners()
    {
        var line = Map.GetOutgoingLines(7)[1];
        var pieces = line.Object.GetAllBelow<BaseLine>().Select(piece => (UIRect)piece.Transform);
        // From 0, -900 the line runs 150 to the side and then 900 up to Side. Each piece is longer
        // by its thickness of 20, which closes the corner: 170 and 920. The length is the Width
        // even of the upright piece, and the position is the middle.
        Assert.Equal(["170 20 at 75, -900", "920 20 at 150, -450"], pieces.Select(piece =>
            $"{piece.Width:0} {piece.Height:0} at {piece.LocalPosition.X:0}, {piece.LocalPosition.Y:0}"));
    }

    [Theory]
    [InlineData(7, true)]
    [InlineData(5, false)]
    public void A_node_comes_into_view_and_is_tapped(int node, bool exists)
    {
        int taps = 0;
        Map.GetNodeWithID(7)!.SelfBtn.OnClick.Add(() => taps++);
        Map.FocusNode(node);
        _game.World.Loop.Frames(30);
        var scroll = _game.World.Scenes.FindFirst<Scroll>()!;
        // Focusing node 7 scrolls to it and clicks its button once. No node has the id 5, so
        // nothing is tapped and node 7 stays out of view.
        Assert.Equal((exists ? 1 : 0, exists), (taps, scroll.IsVisible(Map.GetNodeWithID(7)!.RectTrans)));
    }
}

/*
 * Checks that a pooled presenter keeps its view when it goes back to its pool and shows it again
 * when it is spawned. Badge is the view and BadgePresenter writes a number into it, which tells
 * whether the same view came back.
 */
namespace Drellix.Game.Tests.App.Screens;

public sealed class Badge : Component, IUIView
{
    public int Number { get; set; }
}

public sealed class BadgePresenter : BaseUIItemPoolablePresenter<Badge, int>
{
    public override void BindData(int param) => View!.Number = param;
}

public sealed class ItemPresenterTests() : ScreenWorld("""<View name="Badge"><Badge/></View>""")
{
    [Fact]
    public async Task An_item_keeps_its_one_view_while_it_waits_in_its_pool()
    {
        Open("Room");
        var pool = new ItemPool<BadgePresenter>(World.Project);
        var item = pool.Spawn();
        var made = item.SetView(Screens.CurrentRootScreen);
        World.Loop.Frames(2);
        // The frames above have to run first: nothing else drives the loop during an await.
        await made;
        await item.SetView(Screens.CurrentRootScreen);
        item.BindData(7);
        item.Dispose();
        // A second Dispose must not put the item into the pool twice, or both spawns below would
        // return it.
        item.Dispose();
        Assert.Empty(World.Scenes.FindAll<Badge>());
        Assert.Same(item, pool.Spawn());
        Assert.NotSame(item, pool.Spawn());
        Assert.Equal(7, Assert.Single(World.Scenes.FindAll<Badge>()).Number);
    }
}

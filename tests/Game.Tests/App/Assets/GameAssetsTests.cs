/*
 * Checks how assets are loaded, shared, released and found by label or country. The fixture
 * declares its content as text and opens a scene before each test. Loads finish while frames run,
 * so tests wait with RunUntil or WaitFor before they look at a result.
 */
namespace Drellix.Game.Tests.App.Assets;

public sealed class GameAssetsTests : IDisposable
{
    readonly GameRun _game = new("""
        <Scene name="Start"/>
        <Template name="Rock"/> <Template name="Tree"/>
        <Icon name="Flag/vn"/> <Icon name="Flag/world_flag"/>
        <AssetLabel name="nature" assets="Rock, Tree"/>
        """);

    public GameAssetsTests() => _game.Open("Start");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void All_who_ask_share_one_load_and_a_wrong_kind_costs_nobody_his_asset()
    {
        var first = GameAssets.LoadAssetAsync<SceneObject>("Rock");
        // Both requests give equal handles while the load is still under way, so the second starts
        // no load of its own.
        Assert.Equal(first, GameAssets.LoadAssetAsync<SceneObject>("Rock"));
        _game.RunUntil(() => first.IsDone);

        Assert.Same(AssetHandle.None, GameAssets.LoadAssetAsync<Icon>("Rock").Shared);
        Assert.True(first.IsValid);
        Assert.Equal(first, GameAssets.LoadAssetAsync<SceneObject>("Rock"));
    }

    [Fact]
    public void What_was_released_on_its_way_is_loaded_anew()
    {
        // The release comes before the load is done. The wait and two more frames let the old load
        // run out, so that the next request cannot simply meet it again.
        var released = GameAssets.LoadAssetAsync<SceneObject>("Rock");
        GameAssets.ReleaseAsset("Rock");
        _game.RunUntil(() => released.IsDone);
        _game.World.Loop.Frames(2);

        var next = GameAssets.LoadAssetAsync<SceneObject>("Rock");
        Assert.NotEqual(released, next);
        Assert.True(next.IsValid);
    }

    [Fact]
    public void Objects_of_one_reference_die_together()
    {
        // The two references are separate objects that name the same asset, and that name ties the
        // copies together: destroying one takes the other with it.
        var one = _game.WaitFor(GameAssets.InstantiateFromReference(new AssetReference("Rock")));
        var two = _game.WaitFor(GameAssets.InstantiateFromReference(new AssetReference("Rock")));
        one.Destroy();
        _game.World.Loop.Frames(2);
        Assert.True(two.IsGone);
    }

    [Fact]
    public void Things_with_a_label_are_there_for_their_references()
    {
        var all = _game.WaitFor(GameAssets.LoadAssetsByLabelAsync("nature"));
        Assert.Equal(["Rock", "Tree"], all.Select(handle => handle.As<SceneObject>()!.Name));
        // The handles come in the order of the label's list, so all[1] is the tree, and a later
        // request by reference gets that very handle.
        Assert.Same(all[1], GameAssets.LoadAssetAsync<SceneObject>(new AssetReference("Tree")).Shared);
    }

    /// <summary>
    /// Spaces and case do not matter, and "Unknown" has a flag of its own. A code without an icon,
    /// an empty one or one that looks like a path gives null instead of an error.
    /// </summary>
    [Theory]
    [InlineData(" VN ", "Flag/vn")]
    [InlineData("Unknown", "Flag/world_flag")]
    [InlineData("xx", null)]
    [InlineData("../vn", null)]
    [InlineData("", null)]
    public void Flags_are_found_by_country(string code, string? icon) => Assert.Equal(icon, CountryFlagLoader.GetFlagFromResource(code)?.Name);
}

/*
 * Loads assets from content written in the constructor and follows their handles from the first
 * frame to the last release. Loads of one key share a handle and count its users, while a missing
 * key fails its handle and still calls Completed.
 */
using Drellix.Engine.Tests.Content;

namespace Drellix.Engine.Tests.Assets;

public class AssetCatalogueTests : ContentTest
{
    public AssetCatalogueTests() => Use("<Template name='Jeep'><Gun/></Template><Template name='Bike'/><AssetLabel name='vehicles' assets='Jeep, Bike'/>");

    [Fact]
    public void A_load_ends_a_frame_later_and_is_shared_until_the_last_release()
    {
        var reference = new AssetReference("Jeep");
        Assert.Equal((true, false, 2), (World.Assets.IsValid(reference.RuntimeKey), World.Assets.IsValid("Tank"), World.Assets.Locate("vehicles").Count));
        var handle = World.Assets.Load<SceneObject>(reference);
        var again = World.Assets.Load<SceneObject>(reference);
        Assert.Equal(handle, again);
        Assert.False(handle.IsDone);
        World.Loop.Frames(1);
        Assert.Equal("Jeep", handle.Result!.Name);
        Assert.NotNull(handle.Shared.As<Gun>());
        handle.Release();
        // Two loads took the handle, so the first release leaves it valid and the second ends it;
        // a later load then gets a new one.
        Assert.True(again.IsValid);
        again.Release();
        Assert.False(again.IsValid);
        Assert.NotEqual(handle, World.Assets.Load<SceneObject>(reference));
    }

    [Fact]
    public void A_missing_asset_fails_its_handle_and_a_wait_loads_in_place()
    {
        var missing = World.Assets.Load<SceneObject>("Tank");
        var heard = 0;
        missing.Completed += _ => heard++;
        World.Loop.Frames(1);
        Assert.Equal((AssetStatus.Failed, 1), (missing.Status, heard));
        // No frame runs between the load and Wait, so Wait has to finish the load by itself.
        Assert.NotNull(World.Assets.Load<SceneObject>("Bike").Wait());
        Assert.Null(World.Assets.Resource<SceneObject>("Flag/xx"));
        Assert.Contains("Flag/xx", Faults);
    }
}

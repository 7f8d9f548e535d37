/*
 * Asks the catalogues for pictures and names, with numbers that are listed and numbers that are
 * not. The constructor installs them into the project before a test can take one from the run. The
 * last test reads the CSV tables themselves, so a new row in one of those needs a picture and a
 * name as well.
 */
using Drellix.Game.Tests.App;
using Drellix.Game.Tests.Definitions;

namespace Drellix.Game.Tests.UI.Home;

public sealed class CatalogueTests : IDisposable
{
    readonly GameRun _game = new();

    public CatalogueTests() => _game.World.Project.Install(new CatalogueInstaller());

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The expected text is picture, blank, name; a lone blank means that neither was found.
    /// Blueprint ids count from zero and their names from one, so id 2 is "Blueprint 3".
    /// </summary>
    [Theory]
    [InlineData(ResourceType.Coin, 0, "coin Coins")]
    [InlineData(ResourceType.Staff, 0, "staff People")]
    [InlineData(ResourceType.FriendPoint, 0, "coin Coins")]
    [InlineData(ResourceType.Blueprint, 2, "blueprint Blueprint 3")]
    [InlineData(ResourceType.TuningKit, 0, "tuning-kit Tuning kit")]
    [InlineData(ResourceType.TuningKit, 3, "defence-kit DEF tuning kit")]
    [InlineData(ResourceType.Vehicle, 8, "vehicles/Bulwark Bulwark")]
    [InlineData(ResourceType.Skin, 0, " ")]
    [InlineData(ResourceType.Drone, 99, " ")]
    public void Resources_have_a_picture_and_a_name(ResourceType type, int id, string shown)
    {
        var icons = _game.Get<ResourceIconSO>();
        Assert.Equal(shown, $"{icons.GetResourceIcon(type, id)} {icons.GetResourceName(type, id)}");
    }

    [Fact]
    public void Numbers_beyond_a_list_find_its_end_or_nothing()
    {
        var boosters = _game.Get<BoosterSO>();
        // Boosters clamp: -3 gives the first one and 99 the same as 2.
        Assert.Equal((boosters.GetAvailableBooster(0), boosters.GetAvailableBooster(2)), (boosters.GetAvailableBooster(-3), boosters.GetAvailableBooster(99)));
        var avatars = _game.Get<AvatarPlayerSO>();
        // Count is one past the last index, and here the answer is null, not the nearest item.
        Assert.Null(avatars.GetItemWithID(avatars.Items.Count));
        var skills = _game.Get<AbilitySO>();
        // Numbers 5 and 99 fall back to the first picture, while 1 still has its own.
        Assert.Equal((skills.GetImgPassive(0, 0), skills.GetImgPassive(0, 0)), (skills.GetImgPassive(0, 5), skills.GetImgPassive(0, 99)));
        Assert.NotEqual(skills.GetImgPassive(0, 0), skills.GetImgPassive(0, 1));
    }

    [Fact]
    public void All_that_the_tables_offer_is_in_the_catalogues()
    {
        var icons = _game.Get<ResourceIconSO>();
        foreach (var (table, type) in new[] { ("PlayerVehicles", ResourceType.Vehicle), ("PlayerGuns", ResourceType.Weapon),
            ("PlayerDrones", ResourceType.Drone), ("PlayerAttachments", ResourceType.Attachment), ("WeaponMod", ResourceType.WeaponMod) })
            foreach (string line in File.ReadLines(Path.Combine(Tables.FindFolder(), table + ".csv")))
                if (int.TryParse(line.Split(',')[0], out int id))
                    Assert.False(string.IsNullOrEmpty(icons.GetResourceIcon(type, id))
                        || string.IsNullOrEmpty(icons.GetResourceName(type, id)), $"{type} {id} has no picture or no name.");
    }
}

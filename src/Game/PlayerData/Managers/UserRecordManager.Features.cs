namespace Drellix.Game.PlayerData.Managers;

// What opens as the player gets further in the campaign.

public sealed partial class UserRecordManager
{
    public bool IsOpen(Feature feature) =>
        feature == Feature.Base ? GetTutorialState((int)TutorialIndex.StaffManagement) : GetMaxReachedLevel() > LevelsBefore(feature);

    /// <summary>Campaign levels that the player has to win, and one more.</summary>
    static int LevelsBefore(Feature feature) => feature switch
    {
        Feature.BattlePass => 3,
        Feature.Friends => 8,
        Feature.Gacha => 9,
        Feature.Missions => 9,
        _ => 0,
    };
}

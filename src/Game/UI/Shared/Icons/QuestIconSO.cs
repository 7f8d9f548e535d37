/*
 * Finds the pictures of a goal by its quest type or by the type of a mission, and hands out the
 * whole entry, or null where none fits.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Goals of levels and missions.</summary>
public sealed class QuestIconSO
{
    [Setting] List<QuestItem> _questItems = [];

    /// <summary>
    /// Of several entries with one type the first counts, so their order matters.
    /// </summary>
    public QuestItem? GetQuestItem(QuestType type) => _questItems.Find(item => item.Type == type);

    /// <summary>
    /// An entry without a mission type equals no mission, so goals of the campaign are never found
    /// this way.
    /// </summary>
    public QuestItem? GetQuestItemWithMissionID(MissionType missionType) => _questItems.Find(item => item.MissionType == missionType);
}

public sealed class QuestItem
{
    [Setting] public QuestType Type { get; private set; }

    [Setting("Left out for goals of the campaign.")] public MissionType? MissionType { get; private set; }

    [Setting("On the result screen.", Names = "Icon")] public string? ResultBGImg { get; private set; }

    [Setting("Behind the part that fills with progress.", Names = "Icon")] public string? FillBGImg { get; private set; }

    [Setting("Fills with progress.", Names = "Icon")] public string? FillImage { get; private set; }
}

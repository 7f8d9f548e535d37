namespace Drellix.Game.UI.Battle;

/// <summary>How the goals of missions are shown.</summary>
static class MissionGoals
{
    /// <summary>Of a factory or a caravan; all else is counted.</summary>
    public static bool IsShare(QuestRecord quest) => quest.Type is QuestType.ProtectX or QuestType.DestroyX;

    public static string TextOf(QuestRecord quest, QuestBlueprint quests)
    {
        string value = Figures.Number(quests.GetQuestValue(quest.ID));
        return IsShare(quest) ? Figures.Share(value) : value;
    }
}

namespace Drellix.Game.UI.Battle;

/// <summary>How the goals of missions are shown.</summary>
static class MissionGoals
{
    /// <summary>Of a factory or a caravan; all else is counted.</summary>
    public static bool IsShare(QuestRecord quest) => quest.Type is QuestType.ProtectX or QuestType.DestroyX;

    public static string TextOf(QuestRecord quest, QuestBlueprint quests) => IsShare(quest) ? Figures.Share(quests.GetQuestValue(quest.ID)) : Figures.Number(quests.GetQuestValue(quest.ID));
}

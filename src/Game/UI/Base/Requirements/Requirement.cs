namespace Drellix.Game.UI.Base;

/// <summary>What something in the base needs: a price, a level of a facility, and staff with a skill.</summary>
/// <param name="StaffSkill">A passive of staff, negative for none, and how many must have it.</param>
public readonly record struct Requirement(ResourceRecord[]? Price, FacilityType Facility, int Level, int[] StaffSkill)
{
    public static Requirement Of(CraftItemNodeData node) => new(node.RequireResources, FacilityType.TechLab, node.LevelReq, node.StaffSkillReq);

    public bool IsMet(UserRecordManager player, BasementRecordManager basement) =>
        IsPaid(player) && basement.IsFacilityReachedLevel(Facility, Level) && basement.IsEnoughStaffSkill(StaffSkill[0], StaffSkill[1]);

    /// <summary>The first thing that is missing, in words.</summary>
    public string DescribeUnmet(UserRecordManager player, BasementRecordManager basement)
    {
        if (!IsPaid(player)) return ScriptLocalization.not_enough_resource;
        if (!basement.IsFacilityReachedLevel(Facility, Level)) return $"{basement.GetFacilityName(Facility)}: {ScriptLocalization.not_enough_level}";
        return $"{ScriptLocalization.need_staff_with_skill}: {basement.GetNameStaffSkillByIDSkill(StaffSkill[0])}";
    }

    bool IsPaid(UserRecordManager player) => player.IsEnoughResource(Price ?? []);
}

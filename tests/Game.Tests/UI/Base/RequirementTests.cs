/*
 * Checks the order and the texts of a requirement list that mixes resources, a facility level and
 * staff with a skill. The test gives the player resources, sets the requirements on the
 * controller, and then calls LoadRequirementsInfo, which builds the rows from them. What is
 * missing comes first, and within both halves the order is resources, facility, staff.
 */
namespace Drellix.Game.Tests.UI.Base;

public sealed class RequirementTests : HomeRun
{
    const int Skill = 3;

    BasementRecordManager Basement => Game.Get<BasementRecordManager>();

    /// <summary>
    /// With 5, 10, 1 the metal (5 of 10), the level and the staff are missing, and only the fuel
    /// (10 for 5) is there. With 10, 10, 0 just the level is missing. A staff of -1 leaves out both
    /// the level and the skill.
    /// </summary>
    [Theory]
    [InlineData(5, 10, 1, "CommonMetal FacilityLevel StaffSkill FuelResource")]
    [InlineData(10, 10, 0, "FacilityLevel FuelResource CommonMetal StaffSkill")]
    [InlineData(0, 0, -1, "CommonMetal FuelResource")]
    public void Missing_things_come_first(int metal, int level, int staff, string rows)
    {
        OpenHome();
        Player.AddResource(new ResourceRecord(ResourceType.FuelResource, 0, 10), "test");
        Player.AddResource(new ResourceRecord(ResourceType.CommonMetal, 0, metal), "test");
        var list = Game.World.Content.Make("RequirementList", Game.World.Scenes.Active.Root.Transform)!.Get<RequirementContainerController>()!;
        // The number for metal serves twice: as what the player owns of it and as the fuel that is
        // asked for. Fuel is therefore never missing, since the player has 10.
        list.SetResourceRequirement([new ResourceRecord(ResourceType.FuelResource, 0, metal), new ResourceRecord(ResourceType.CommonMetal, 0, 10)]);
        if (staff >= 0)
        {
            list.SetFacilityLevelRequire(FacilityType.TechLab, level);
            list.SetStaffSkillRequire(Skill, staff);
        }
        list.LoadRequirementsInfo();
        Game.World.Loop.Frames(2);
        Assert.Equal(rows, string.Join(' ', list.GetRequirements().Select(Describe)));
        string[] amounts = [.. list.Object.GetAllBelow<TextWidget>().Select(label => label.Text).Where(text => text.Contains('/'))];
        // Each row shows one amount with a slash, so as many labels as rows means that none was
        // left out or drawn twice.
        Assert.Equal(rows.Split(' ').Length, amounts.Length);
        Assert.Contains($"<color={(metal < 10 ? "bad" : "good")}>{metal}</color>/10", amounts);
        Assert.Equal("", Game.Errors);
    }

    static string Describe(Data row) => row switch
    {
        DataRequireResourceItem resource => $"{resource.type}",
        FacilityLevelRequiredData => "FacilityLevel",
        _ => "StaffSkill",
    };
}

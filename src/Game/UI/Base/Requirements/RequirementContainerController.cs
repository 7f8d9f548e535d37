/*
 * Gathers up to three kinds of needs and lists them with the missing ones on top. The setters only
 * store; nothing appears until LoadRequirementsInfo builds the rows from what is stored. Show does
 * both in one call. Disabling the component forgets the needs, so they must be set again after it.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Lists what something in the base needs: resources, a level of a facility, staff with a skill. What is missing comes first.</summary>
public sealed class RequirementContainerController : Component
{
    [Setting] AdvanceListScrollView _requireListView;

    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly UserRecordManager _userRecordManager;

    /// <summary>
    /// Null is turned into an empty array by the setter, so the rows can be built without a check.
    /// </summary>
    ResourceRecord[] _requiredResources = [];
    FacilityLevelRequiredData? _facilityLevelRequire;
    StaffSkillRequiredData? _staffSkillRequire;

    public void SetResourceRequirement(ResourceRecord[]? requiredResources) => _requiredResources = requiredResources ?? [];

    /// <param name="levelRequire">-1 for none.</param>
    public void SetFacilityLevelRequire(FacilityType facilityType, int levelRequire) =>
        _facilityLevelRequire = levelRequire == -1 ? null : new FacilityLevelRequiredData { type = facilityType, levelRequired = levelRequire };

    /// <param name="staffSkillId">Negative for none.</param>
    public void SetStaffSkillRequire(int staffSkillId, int quantity) =>
        _staffSkillRequire = staffSkillId < 0 ? null : new StaffSkillRequiredData { skillId = staffSkillId, requireAmount = quantity };

    /// <summary>Lists all that something needs.</summary>
    public void Show(in Requirement needed)
    {
        SetResourceRequirement(needed.Price);
        SetFacilityLevelRequire(needed.Facility, needed.Level);
        // StaffSkill must have two entries, the skill and the number of people; a negative skill
        // stands for no need, not a missing array.
        SetStaffSkillRequire(needed.StaffSkill[0], needed.StaffSkill[1]);
        // Comes last, because it reads what the three setters have just stored.
        LoadRequirementsInfo();
    }

    /// <summary>Shows them as they stand now.</summary>
    public void LoadRequirementsInfo() => _requireListView.LoadData(GetRequirements());

    /// <summary>
    /// Makes a new list on each call, with the player's present amounts.
    /// </summary>
    public List<Data> GetRequirements()
    {
        List<Data> rows = [.. _userRecordManager.GetRequireResourceItems(_requiredResources)];
        if (_facilityLevelRequire is not null) rows.Add(_facilityLevelRequire);
        if (_staffSkillRequire is not null) rows.Add(_staffSkillRequire);
        // Unmet rows sort first and the order is otherwise kept: a met resource, an unmet one and
        // an unmet level become unmet resource, unmet level, met resource.
        return [.. rows.OrderBy(IsMet)];
    }

    /// <summary>
    /// Keeps the needs of one item from showing up under the next when the component is used again.
    /// </summary>
    protected override void OnDisabled()
    {
        _requiredResources = [];
        _facilityLevelRequire = null;
        _staffSkillRequire = null;
    }

    /// <summary>
    /// Judges each kind by its own rule; a row of an unknown kind counts as met and sinks to the
    /// end.
    /// </summary>
    bool IsMet(Data row) => row switch
    {
        DataRequireResourceItem resource => resource.IsMet,
        FacilityLevelRequiredData facility => _basementRecordManager.IsFacilityReachedLevel(facility.type, facility.levelRequired),
        StaffSkillRequiredData skill => _basementRecordManager.IsEnoughStaffSkill(skill.skillId, skill.requireAmount),
        _ => true,
    };
}

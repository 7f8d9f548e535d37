/*
 * Fills one entry of a skill list: the text of the skill at a rank, coloured by whether the
 * vehicle has reached that rank.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>What a vehicle's skill does from a rank on.</summary>
public sealed class SkillInfo : Component
{
    [Setting("Names the rank.")] Label _levelTMP;
    [Setting("Describes the skill.")] Label _infoTMP;
    [Setting("Turns grey while the rank is not reached; may be missing.")] UIEffectGroup? _uiEffect;
    [Setting("Of what the vehicle can do.")] Colour _yellowColor = Colour.White;
    [Setting("Of what it will learn.")] Colour _grayColor = Colour.White;
    [Setting("Marks what the player has not seen.")] UIRect? _newObj;

    [Inject] readonly UserRecordManager _userRecordManager = null!;
    [Inject] readonly PlayerSkillBlueprint _playerSkillBlueprint = null!;

    /// <summary>
    /// Ranks count from 0 and are written from 1. With rank 2 and currentRank 1 the entry is
    /// locked, grey and headed with rank 3; with currentRank 2 it is open.
    /// </summary>
    public void ShowInfo(int id, int rank, int currentRank)
    {
        bool isLocked = currentRank < rank;
        _uiEffect?.SetActive(isLocked);
        // Asked for each rank by itself, so a locked one can carry the mark as well.
        _newObj?.Object.SetActive(_userRecordManager.HasNewVehicleSkill(id, rank));
        _infoTMP.Colour = isLocked ? _grayColor : _yellowColor;
        _infoTMP.Text = _playerSkillBlueprint.GetDetailDescriptionPassive(id, rank);
        _levelTMP.Text = World.Texts.Format("rank_x", rank + 1);
    }
}

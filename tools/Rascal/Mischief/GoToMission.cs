/*
 * Opens the window of one of three side missions and gives the base class its fight button as the
 * start.
 */
using Drellix.Game.UI.Battle;

namespace Drellix.Rascal.Mischief;

/// <summary>The side missions, for a ticket, an ad or cash.</summary>
sealed class GoToMission : AWayToBattle
{
    const int Missions = 3, LeastLevel = 12;

    public override int Share => 40;

    /// <summary>
    /// Adds to the base condition that the level reached is above 12, so 13 is the first that will
    /// do.
    /// </summary>
    public override bool IsPossible(Career career) => base.IsPossible(career) && career.Device.Player.GetMaxReachedLevel() > LeastLevel;

    protected override string Open(Career career, Random chance)
    {
        int mission = chance.Next(Missions);
        career.Device.Screens.OpenScreen<UIMissionInfoPresenter, MissionLevelInfoModel>(new MissionLevelInfoModel { missionType = mission });
        return $"mission {mission}";
    }

    protected override Button? FindStart(Device device) => device.Screens.GetPresenterByType<UIMissionInfoPresenter>()?.View.BtnFight;
}

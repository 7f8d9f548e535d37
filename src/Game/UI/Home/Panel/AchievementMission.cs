namespace Drellix.Game.UI.Home;

/// <summary>The cups of a player, by mission.</summary>
public sealed class AchievementMission : Component
{
    [Setting("One for each mission, in the order of their table.")] MissionCupInfo[] _missionCupInfos = [];

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly MissionBlueprint _missionBlueprint;
    [Inject] readonly NetworkMessageManager _network;

    int _shown;

    /// <summary>Shows what is known here at once, and then what the server says.</summary>
    /// <param name="playerID">Code of the player.</param>
    public void BindData(int playerID)
    {
        bool isOwn = playerID == _userRecordManager.GetUserCode();
        int binding = ++_shown;
        for (int i = 0; i < _missionCupInfos.Length; i++)
        {
            _missionCupInfos[i].ShowName(LocalizationManager.GetTranslation(_missionBlueprint[i].Name));
            _missionCupInfos[i].ShowInfo(_userRecordManager.GetMissionCups(i), isOwn);
        }
        _network.SendMessageWithResponse<SCGetMissionCup>(new CSGetMissionCup(playerID), reply =>
        {
            // The card may show another player by now.
            if (binding == _shown && this.IsAlive()) Show(reply.CupCount, isOwn);
        });
    }

    public void SetActive(bool isOn) => Object.SetActive(isOn);

    void Show(int[][] cups, bool isOwn)
    {
        for (int i = 0; i < Math.Min(cups.Length, _missionCupInfos.Length); i++)
        {
            if (isOwn) _userRecordManager.SaveMissionCup(i, cups[i]);
            _missionCupInfos[i].ShowInfo(cups[i], isLoad: true);
        }
    }
}

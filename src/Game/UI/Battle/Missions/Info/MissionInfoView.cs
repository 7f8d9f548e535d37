/*
 * Holds the controls of the mission window and turns goals and price into what they show. The
 * presenter fills most controls directly and calls ShowGoals and ShowPrice for the parts that take
 * several controls at once.
 */
namespace Drellix.Game.UI.Battle;

public sealed class MissionInfoView : BaseView
{
    [Setting] public Label TMPMissionType { get; private set; }
    [Setting] public Label RuleInfo { get; private set; }
    [Setting] public Label ExtraRule { get; private set; }
    [Setting] public Label Goal { get; private set; }
    [Setting] public Label MyPowerTMP { get; private set; }
    [Setting] Label _tmpPrice;
    [Setting("How the trip is paid.")] Image _paymentIcon;
    [Setting] public Button BtnBack { get; private set; }
    [Setting] public Button BtnFight { get; private set; }
    [Setting] public Button BoosterInfoBtn { get; private set; }
    [Setting("What the mission is about.")] public MissionPictures Pictures { get; private set; }
    [Setting] public LevelScrollView Levels { get; private set; }
    [Setting] public RewardRow MissionRewardGroup { get; private set; }
    [Setting("What each quest asks for.")] Label[] _quests = [];
    /// <summary>
    /// Read with the same index as the quest labels, so it needs at least as many entries.
    /// </summary>
    [Setting("One on each quest.")] Image[] _medals = [];
    [Setting("Of the quests, from the hardest on.", Names = "Style")] string[] _goalStyles = [];
    [Setting("Of their medals.", Names = "Style")] string[] _medalStyles = [];
    [Setting("By slot.")] public VehicleCardItem[] VehicleCardItems { get; private set; } = [];
    [Setting] public BoosterToggle[] BoosterToggles { get; private set; } = [];

    /// <summary>Gold is for the hardest goal, wherever it stands.</summary>
    public void ShowGoals((float Value, string Text)[] goals)
    {
        for (int i = 0; i < _quests.Length; i++)
        {
            _quests[i].Object.SetActive(i < goals.Length);
            if (i >= goals.Length) continue;
            // The rank is the number of goals with a greater value: 50, 100 and 75 get ranks 2, 0
            // and 1. Equal goals share a rank and so a style. Both style arrays need an entry for
            // each rank that can occur.
            int harder = goals.Count(goal => goal.Value > goals[i].Value);
            _quests[i].Text = goals[i].Text;
            _quests[i].Style = _goalStyles[harder];
            _medals[i].Style = _medalStyles[harder];
        }
    }

    public void ShowPrice(string icon, string price, bool canPay)
    {
        _paymentIcon.Icon = icon;
        // An empty price, as for an ad, hides the label and leaves the icon alone.
        _tmpPrice.Object.SetActive(price.Length > 0);
        _tmpPrice.Text = price;
        BtnFight.IsOff = !canPay;
    }
}

/*
 * Draws one row of the VIP list. SetData compares the row's level with the one that the player's
 * points give, picks frame and text colour by that, and lets ShowLines fill the lines from the
 * blueprint. The height is worked out apart from this, by CellViewSize from the count in the data,
 * so that count has to agree with the number of lines that ShowLines adds.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A VIP level with all that it gives. It is as high as its lines need.</summary>
public sealed class VipCellView : ResizeWithDataCellView<VipScrollData>
{
    [Setting("Height of a line, in canvas units.")] float _size = 64;
    [Setting("Height of what is above and below the lines.")] float _frame = 134;
    [Setting("Lines side by side.")] int _columns = 2;
    [Setting("Holds the lines.")] UIRect _vipInfoContainer;
    [Setting("A line.")] SceneObject _vipInfo;
    [Setting] Widget _frameVip;
    [Setting] TextWidget _levelVipTMP;
    [Setting] TextWidget _pointToReachTMP;
    [Setting] MedalVip _medalVip;
    [Setting("Shown on the player's own level.")] UIRect _hereObj;
    [Setting("Of the player's own level.", Names = "Style")] string _currentVipFrame = "vipHere";
    [Setting("Of the level that comes next.", Names = "Style")] string _nextVipFrame = "vipNext";
    [Setting("Of the levels that are not the player's own.", Names = "Style")] string _defaultVipFrame = "panel";
    [Setting("Of the player's own level.")] Colour _currentVipColorText = Colour.White;
    [Setting("Of the levels that are not the player's own.")] Colour _defaultVipColorText = Colour.White;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly VIPBlueprint _vipBlueprint;

    /// <summary>
    /// Grows to the most lines that this cell has needed so far; they are reused in order.
    /// </summary>
    readonly List<VipInfo> _listVipInfo = [];

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        int level = ((VipScrollData)data[firstIndex]).vipId;
        int own = _vipBlueprint.GetVipLevel(_userRecordManager.GetVipPoint());
        bool isCurrent = level == own;
        _levelVipTMP.Text = $"VIP {level}";
        _levelVipTMP.Colour = isCurrent ? _currentVipColorText : _defaultVipColorText;
        _pointToReachTMP.Write(_vipBlueprint.GetVipPointToReachLevel(level));
        // With an own level of 3, row 3 gets the current frame, row 4 the next one and the others
        // the default.
        _frameVip.Style = isCurrent ? _currentVipFrame : level == own + 1 ? _nextVipFrame : _defaultVipFrame;
        _hereObj.Object.SetActive(isCurrent);
        _medalVip.SetVipLevel(level);
        ShowLines(level);
    }

    /// <summary>
    /// Rounds up to whole rows: with the sizes set above, 5 lines in 2 columns make (5 + 1) / 2 = 3
    /// rows, so 3 * 64 + 134 = 326. Without lines only the frame is left.
    /// </summary>
    protected override float CellViewSize(VipScrollData data) => _size * ((data.count + _columns - 1) / _columns) + _frame;

    void ShowLines(int level)
    {
        int shown = 0;
        var vehicle = _vipBlueprint.GetVehicleBuffDesList(level);
        for (int i = 0; i < vehicle.Count; i++)
            Add(vehicle[i], _vipBlueprint.GetVehicleBuffValue(level, i)).SetType(_vipBlueprint.GetVehicleBuffType(level, i));
        var game = _vipBlueprint.GetGameBuffDesList(level);
        for (int i = 0; i < game.Count; i++) Add(game[i], _vipBlueprint.GetGameBuffValue(level, i)).SetType(_vipBlueprint.GetGameBuffType(level, i));
        // Lines left over from a level that had more of them would otherwise stay visible.
        for (int i = shown; i < _listVipInfo.Count; i++) _listVipInfo[i].Object.Hide();

        VipInfo Add(string term, float value)
        {
            if (shown == _listVipInfo.Count) _listVipInfo.Add(World.Content.Make(_vipInfo, _vipInfoContainer).Get<VipInfo>()!);
            var line = _listVipInfo[shown++];
            line.Object.Show();
            line.SetText(LocalizationManager.GetTranslation(term), value);
            return line;
        }
    }
}

/*
 * Shows one piece of news in a slot that is used again and again. NewsCenter calls ShowInfo, which
 * fills the texts, slides the container in and starts Stay; after the wait and the fade, Stay
 * calls back, and NewsCenter hides the slot and moves it to the end. ShowInfo moves _container
 * while MoveTo moves the component's own Transform, so a notice can slide in and move up at once.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A notice: what changed and where, how it stands now, and by how much it rose or fell.</summary>
public sealed class NewsInfoView : Component
{
    /// <summary>Seconds in which it slides in.</summary>
    const float SlideTime = 0.3f;

    const string UpIcon = "arrow-up", DownIcon = "arrow-down";

    [Setting("What slides; its style has a look for good news.")] Widget _container;
    [Setting] Image _icon;
    [Setting("The building, or what it makes.")] TextWidget _nameTMP;
    [Setting("How it stands now.")] TextWidget _info1TMP;
    [Setting("By how much it changed.")] TextWidget _info2TMP;
    [Setting] Image _changeIcon;
    [Setting("Seconds for which it stays.")] float _timeRemoveSelf = 2;
    [Setting("Seconds in which it then fades.")] float _timeFadeout = 0.4f;
    [Setting("How far to the left it waits, in canvas units.")] float _away = 420;

    [Inject] readonly BasementRecordManager _basementRecordManager;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly FacilitySO _facilitySo;
    [Inject] readonly ResourceIconSO _resourceIconSo;

    /// <param name="removeAction">Runs when its time is over.</param>
    public void ShowInfo(NewsData data, Action removeAction)
    {
        bool isGood = data.amountChange > 0;
        // Only a rise needs a sign, as a negative number brings its own: 5 becomes +5 and -3 stays
        // -3. A change of 0 gets no sign and the look of a fall.
        string sign = isGood ? "+" : "";
        (_icon.Icon, _nameTMP.Text) = data.type == NewsType.NewsResource
            ? (_resourceIconSo.GetResourceIcon((ResourceType)data.itemId, 0), _resourceIconSo.GetResourceName((ResourceType)data.itemId) ?? "")
            : (_facilitySo.GetIcon((FacilityType)data.itemId), _basementRecordManager.GetFacilityName((FacilityType)data.itemId));
        (_info1TMP.Text, _info2TMP.Text) = data.type switch
        {
            NewsType.NewsFacility => (Figures.Level(_basementRecordManager.GetFacilityLevel((FacilityType)data.itemId)), $"{sign}{data.amountChange}"),
            NewsType.NewsResource => (Short(_userRecordManager.GetResourceWithType((ResourceType)data.itemId, -1)), sign + Short(data.amountChange)),
            _ => ("", $"{sign}{data.amountChange} <sprite=0>"),
        };
        _container.Chosen = _info2TMP.Chosen = _changeIcon.Chosen = isGood;
        _changeIcon.Icon = isGood ? UpIcon : DownIcon;
        Object.Show();
        var rect = _container.Rect;
        // The slot may still carry a slide or fade from its last notice. That must end before
        // alpha and position are set back, or it would go on changing them.
        rect.KillTweens();
        rect.Alpha = 1;
        rect.LocalPosition = new Vector3(-_away, 0, 0);
        rect.MoveLocalTo(Axis.X, 0, SlideTime).On(Clock.Real);
        // Ends an earlier Stay, whose callback would otherwise report this new notice as over too
        // soon.
        StopRoutines();
        StartRoutine(Stay(removeAction));
    }

    /// <param name="seconds">0 jumps there.</param>
    public void MoveTo(Vector3 place, float seconds)
    {
        // Drops a move under way, so that a jump is not overwritten by it and a new move starts
        // from where the notice stands.
        Transform.KillTweens();
        // A hidden notice jumps as well, since nobody would see it move.
        if (seconds > 0 && Object.IsActive) Transform.MoveLocalTo(place, seconds).On(Clock.Real);
        else Transform.LocalPosition = place;
    }

    IEnumerator<Wait> Stay(Action removeAction)
    {
        yield return Wait.RealSeconds(_timeRemoveSelf);
        // The callback waits for the whole fade: with 2 and 0.4 seconds it runs about 2.4 seconds
        // after ShowInfo.
        yield return Wait.For(_container.Rect.FadeTo(0, _timeFadeout).On(Clock.Real));
        removeAction();
    }

    static string Short(int amount) => UIServices.ConvertCurrency(amount, false);
}

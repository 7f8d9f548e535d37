using System.Globalization;
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>The gate before the base: it tells how many people are missing, and opens once they are there.</summary>
public sealed class BaseLock : Component
{
    /// <summary>People who open the base.</summary>
    public const int StaffNeeded = 20;

    /// <summary>Seconds for which the good news is read, before the gate opens and after it.</summary>
    const float ReadingTime = 0.8f, FarewellTime = 1;

    /// <summary>Seconds.</summary>
    const float SpringTime = 0.25f, HangTime = 0.2f, DropTime = 0.4f, SlideTime = 0.8f;

    /// <summary>Canvas units by which the padlock falls, and what the sign keeps without its button.</summary>
    const float Drop = 1500, SignHeight = 270;

    /// <summary>Where the shackle springs to, and degrees by which it turns.</summary>
    const float Lift = 0.32f, Swing = -28;

    [Setting] TextWidget _message;
    [Setting] Bar _progress;
    [Setting] TextWidget _count;
    [Setting("Tells where people come from.")] Button _findBtn;
    [Setting("Holds all that is said.")] UIRect _sign;
    [Setting("Shows the padlock.")] Stage _lock;
    [Setting("The left one and the right one.")] UIRect[] _leaves = [];
    [Setting] Sparks _sparks;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly BasementRecordManager _basementRecordManager;

    bool _isOpening;

    /// <param name="text">Takes how many people there are and how many open the base.</param>
    public static string Tell(string text, BasementRecordManager basement) =>
        string.Format(CultureInfo.InvariantCulture, text, basement.GetAllStaff().Count, StaffNeeded);

    protected override void OnCreated()
    {
        Listen<ChangeTabSignal>(OnChangeTab);
        Listen<ScreenHideSignal>(OnScreenHidden);
        _findBtn.OnClick.Add(() => _screenManager.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = ResourceType.Staff }));
    }

    void OnChangeTab(ChangeTabSignal signal)
    {
        if (signal.targetTab != NavigateBtnEnum.Base) return;
        if (_isOpening)
        {
            // The player has left before the gate was open.
            Object.Destroy();
            return;
        }
        Count();
    }

    /// <summary>The sign leads to screens on which people come.</summary>
    void OnScreenHidden()
    {
        if (!_isOpening && _screenManager.CurrentScreen is HomeScreenPresenter home && home.GetCurrentTab() == NavigateBtnEnum.Base) Count();
    }

    void Count()
    {
        int count = _basementRecordManager.GetAllStaff().Count;
        _progress.Max = StaffNeeded;
        _progress.Value = count;
        _count.Text = Tell(ScriptLocalization.base_unlock_progress, _basementRecordManager);
        if (count >= StaffNeeded) StartRoutine(Unlock(count));
    }

    /// <summary>Whoever has the people comes in. The lesson about what lies behind begins with it, unless it led here.</summary>
    IEnumerator<Wait> Unlock(int count)
    {
        _isOpening = true;
        _signalBus.Fire(new TutorialStartSignal { tutorialIndex = TutorialIndex.StaffManagement });
        _message.Text = string.Format(ScriptLocalization.unlocked_base, count, StaffNeeded);
        _findBtn.Object.Hide();
        _sign.Height = SignHeight;
        yield return Wait.RealSeconds(ReadingTime);

        AudioManager.Play2DSfx("ui_item_unlock");
        _sparks.Play();
        var shackle = _lock.Model!.Transform.FindDeep("Shackle")!;
        shackle.MoveLocalTo(Axis.Y, Lift, SpringTime).On(Clock.Real).WithEase(Ease.OutBack);
        shackle.TurnTo(new Vector3(0, Swing, 0), SpringTime).On(Clock.Real);
        yield return Wait.RealSeconds(SpringTime + HangTime);

        _lock.Transform.MoveLocalTo(Axis.Y, _lock.Transform.LocalPosition.Y - Drop, DropTime).On(Clock.Real).WithEase(Ease.InQuad);
        foreach (var leaf in _leaves)
        {
            float away = leaf.LocalPosition.X + MathF.CopySign(leaf.Width, leaf.LocalPosition.X);
            leaf.MoveLocalTo(Axis.X, away, SlideTime).On(Clock.Real).WithEase(Ease.InOutQuad);
        }
        yield return Wait.RealSeconds(SlideTime + FarewellTime);
        NotifyManager.Instance.StartNotify();
        Object.Destroy();
    }
}

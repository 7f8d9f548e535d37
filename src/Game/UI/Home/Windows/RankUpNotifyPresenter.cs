using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Home.Windows;

/// <summary>Tells of a new account level, with the badge of its rank.</summary>
[PopupInfo("RankUpNotify", isCloseWhenTapOutside: false, mustHaveBlurBackground: false)]
public sealed class RankUpNotifyPresenter(SignalBus signalBus, AccountLevelBlueprint levels, AccountLevelIconSO icons) : BaseNotifyConfirmPresenter<RankUpNotifyView, RankUpNotify>(signalBus)
{
    const int LevelsPerRank = 10;

    const float PopTime = 0.4f;

    protected override void SetDataNotify(RankUpNotify model)
    {
        if (View.RankTMP is { } text) text.Text = $"{levels.GetRankWithLevel(model.level)}";
        View.Badge.Icon = icons.GetItemWithID((model.level - 1) / LevelsPerRank + 1);
        View.Badge.Object.Hide();
    }

    protected override void OnCompleteAnimation()
    {
        base.OnCompleteAnimation();
        View.Badge.Object.Show();
        View.Badge.Transform.LocalScale = Vector3.Zero;
        View.Badge.Transform.ScaleTo(1, PopTime).On(Clock.Real).WithEase(Ease.OutBack);
    }
}

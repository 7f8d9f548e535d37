namespace Drellix.Game.UI.Home;

/// <summary>
/// Pays the owner of an account from before the weapon mods for what he had, and lets him start anew. The start of the game does
/// the same without a payment, so only developers open it.
/// </summary>
[PopupInfo("Compensate", isCloseWhenTapOutside: false)]
public sealed class CompensatePresenter(SignalBus signalBus, UserRecordManager player, SceneDirector director, Container container)
    : BasePopupPresenter<CompensateView>(signalBus)
{
    /// <summary>Seconds in which the sums can be read.</summary>
    const float ReadingTime = 4.3f;

    OldAccountWorth? _worth;

    public override void BindData()
    {
        _worth = container.Create<OldAccountWorth>();
        View.GemAmount.Write(_worth.Cash);
        View.CoinAmount.Write(_worth.Coins);
        View.ClaimBtn.IsOff = true;
        View.Later(Wait.RealSeconds(ReadingTime), () => View.ClaimBtn.IsOff = false);
    }

    /// <summary>Claiming is the only way out.</summary>
    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.ClaimBtn.OnClick.Add(Claim);
    }

    void Claim()
    {
        if (View.ClaimBtn.IsOff) return;
        bool isDone = player.IsAvailableForMarking() && container.Create<OldAccountCompensation>().Pay(_worth!);
        CloseView();
        if (isDone) director.LoadInnerLoadingScene(SceneNames.Home);
    }
}

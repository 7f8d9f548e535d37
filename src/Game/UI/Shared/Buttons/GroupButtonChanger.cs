namespace Drellix.Game.UI.Shared;

/// <summary>Gives the labels of several buttons one size of type: that of the one with the least room.</summary>
public sealed class GroupButtonChanger : Component
{
    [Setting("Left out, all texts below it.")] TextWidget[] _textBtns = [];

    [Inject(Optional = true)] SignalBus? _signalBus;

    public void OnChangeLanguage()
    {
        StopRoutines();
        StartRoutine(Fit());
    }

    protected override void OnStarted()
    {
        if (_signalBus?.IsDeclared<ChangeLanguageSignal>() == true) _signalBus.Subscribe<ChangeLanguageSignal>(Refit);
    }

    protected override void OnEnabled() => OnChangeLanguage();

    void Refit()
    {
        if (Object.IsActive) OnChangeLanguage();
    }

    IEnumerator<Wait> Fit()
    {
        if (_textBtns.Length == 0) _textBtns = [.. Object.GetAllBelow<TextWidget>(withInactive: true)];
        if (_textBtns.Length == 0) yield break;
        foreach (var text in _textBtns) (text.Shrink, text.LargestFont) = (true, null);
        // By then the buttons have their sizes; the frame is not drawn yet.
        yield return Wait.EndOfFrame;
        float smallest = _textBtns.Min(text => text.ShownFontSize);
        foreach (var text in _textBtns) text.LargestFont = smallest;
    }
}

namespace Drellix.Game.App.Device;

/// <summary>Tells the player when the disk takes no saves any more: once, and again only after one has succeeded.</summary>
public sealed class SaveWatch : Component
{
    /// <summary>Seconds for which the message rises and stays.</summary>
    const float RiseTime = 0.4f, ReadingTime = 3;

    [Inject] readonly ILocalDataServices _localDataServices;

    bool _isTold;

    protected override void OnFrame()
    {
        if (!_localDataServices.HasFailed) _isTold = false;
        // Pages that only load have no place for messages.
        else if (!_isTold && ToastManager.Exists) Tell();
    }

    void Tell()
    {
        _isTold = true;
        var toasts = ToastManager.Instance;
        toasts.ShowToast(ScriptLocalization.save_failed, toasts.WarningColor, RiseTime, ReadingTime);
    }
}

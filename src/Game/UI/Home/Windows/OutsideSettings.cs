namespace Drellix.Game.UI.Home;

/// <summary>What may leave the game, as the player allows it. A row is there only where it can do something, and the window fits.</summary>
public sealed class OutsideSettings : Component
{
    /// <summary>Of a row with its gap.</summary>
    const float RowHeight = 126;

    [Setting] Toggle _notices, _sharing;
    [Setting] UIRect _noticesRow, _sharingRow;

    [Inject] readonly GameSettings _settings;
    [Inject] readonly SdkSettings _addresses;

    protected override void OnCreated()
    {
        _noticesRow.Object.SetActive(World.Notices.Show is not null);
        _sharingRow.Object.SetActive(_addresses.HasAny);
        int missing = (World.Notices.Show is null ? 1 : 0) + (_addresses.HasAny ? 0 : 1);
        var window = (UIRect)Transform;
        window.SizeDelta -= new Vector2(0, missing * RowHeight);
        _notices.OnChange.Add(OnNotices);
        _sharing.OnChange.Add(() => _settings.ChooseSharing(_sharing.Value));
    }

    protected override void OnEnabled()
    {
        _notices.Show(_settings.AllowsNotices);
        _sharing.Show(_settings.SharesPlay);
    }

    void OnNotices()
    {
        _settings.AllowsNotices = _notices.Value;
        if (!_settings.AllowsNotices) World.Notices.CancelAll();
    }
}

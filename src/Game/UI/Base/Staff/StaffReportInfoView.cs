using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Base;

/// <summary>A small card of somebody who came, or fell ill.</summary>
public sealed class StaffReportInfoView : Component
{
    /// <summary>Seconds, and the size from which it drops in.</summary>
    const float AppearTime = 0.12f, AppearScale = 1.2f;

    [Setting("All of the card; hidden where there is nobody.")] StaffPortrait _container;
    [Setting("Runs over the card once it has appeared.")] Shine? _fxObj;
    [Setting("Waits for its turn to appear.")] bool _inReceivePopup;

    StaffRecord? _staffRecord;

    /// <param name="staff">Null for an empty place.</param>
    public void InitInfo(StaffRecord? staff)
    {
        _staffRecord = staff;
        // Those who are there stand in the middle of their row.
        Object.SetActive(staff is not null);
        _container.Object.SetActive(staff is not null && !_inReceivePopup);
        if (staff is not null) _container.Show(staff);
    }

    /// <summary>Drops in.</summary>
    public void AppearCard()
    {
        if (_staffRecord is null) return;
        ForceAppearCard();
        _container.Transform.LocalScale = new Vector3(AppearScale);
        _container.Transform.ScaleTo(1, AppearTime).On(Clock.Real);
        PlayFX();
    }

    /// <summary>Stands there at once.</summary>
    public void ForceAppearCard()
    {
        if (_staffRecord is null) return;
        _inReceivePopup = false;
        _container.Transform.KillTweens();
        _container.Transform.LocalScale = Vector3.One;
        _container.Object.Show();
    }

    public void HideCard() => _container.Object.Hide();

    public void PlayFX() => _fxObj?.Restart();
}

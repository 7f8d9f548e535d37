/*
 * Plays the crate's entrance and exit on real time. Open is an iterator that its caller steps
 * through: it drops the crate, shakes it and swaps the closed picture for the open one, and Leave
 * later fades it out.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shop;

/// <summary>The crate of a draw: it drops in, opens and makes room for the cards.</summary>
public sealed class GachaChest : Component
{
    /// <summary>Canvas units from which it drops.</summary>
    const float DropHeight = 1500;

    /// <summary>Seconds.</summary>
    const float DropTime = 0.45f, RattleTime = 0.4f, LeaveTime = 0.3f;

    [Setting] UIRect _closed;
    [Setting("With its lid up.")] UIRect _open;
    [Setting("Light out of the open crate.")] UIRect _fxOpen;

    float _restY = float.NaN;

    UIRect Rect => (UIRect)Transform;

    /// <summary>Lasts until it is open.</summary>
    public IEnumerator<Wait> Open()
    {
        // Measured once, as NaN means not yet known. During a drop the crate is not at rest, and a
        // second measurement would shift it for good.
        if (float.IsNaN(_restY)) _restY = Rect.AnchoredPosition.Y;
        // A fade begun by Leave may still run and would pull the alpha down again.
        Rect.KillTweens();
        Rect.Alpha = 1;
        ShowLid(isOpen: false);
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = _restY + DropHeight };
        yield return Wait.For(Rect.SlideTo(Axis.Y, _restY, DropTime).On(Clock.Real).WithEase(Ease.InQuad));
        AudioManager.Play2DSfx("ui_chest_drop");
        yield return Wait.For(_closed.PunchScale(new Vector3(0.12f, -0.12f, 0), RattleTime, vibrato: 3).On(Clock.Real));
        AudioManager.Play2DSfx("ui_open_chest");
        ShowLid(isOpen: true);
        // Not waited for, so Open ends after about 0.85 seconds while this shake still plays.
        _open.PunchScale(new Vector3(0.08f), RattleTime, vibrato: 2).On(Clock.Real);
    }

    public void Leave()
    {
        _fxOpen.Object.Hide();
        Rect.FadeTo(0, LeaveTime).On(Clock.Real);
    }

    void ShowLid(bool isOpen)
    {
        _closed.Object.SetActive(!isOpen);
        _open.Object.SetActive(isOpen);
        _fxOpen.Object.SetActive(isOpen);
    }
}

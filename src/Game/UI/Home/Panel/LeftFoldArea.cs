/*
 * Slides one container along X between a closed and an open place. The button, a press outside the
 * detect area and Cover all end in Slide, which sets the state, switches the signs and starts the
 * movement. OfferDrawer calls Cover when its number of offers changes, so an open drawer moves to
 * its new place at once, while a closed one uses the width when it next opens.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Home;

/// <summary>A drawer at the left edge. A tap beside it closes it.</summary>
public sealed class LeftFoldArea : Component
{
    const float OpenTime = 0.3f, CloseTime = 0.2f;

    [Setting("Taps outside it close the drawer.")] UIRect _detectArea;
    [Setting("What moves.")] UIRect _container;
    [Setting("Where it is closed, in canvas units from its anchor.")] float _startPointX = -165;
    [Setting("Where it is open, in canvas units from its anchor.")] float _endPointX;
    [Setting] Button _expandBtn;
    [Setting("On the button while the drawer is closed.")] UIRect _closedSign;
    [Setting("On the button while the drawer is open.")] UIRect _openSign;

    bool _opened;
    /// <summary>
    /// Taken off _endPointX on opening: with an end of 0 and a cover of 162 the drawer stops at
    /// -162.
    /// </summary>
    float _covered;

    public void OnClick_ExpandBtn()
    {
        if (_opened) CloseFoldArea();
        else OpenFoldArea();
    }

    public void OpenFoldArea() => Slide(true, _endPointX - _covered, OpenTime);

    public void CloseFoldArea() => Slide(false, _startPointX, CloseTime);

    /// <param name="width">Canvas units of the drawer that stay outside the screen when it is open, for want of content.</param>
    public void Cover(float width)
    {
        _covered = width;
        if (_opened) OpenFoldArea();
    }

    protected override void OnCreated()
    {
        _expandBtn.OnClick.Add(OnClick_ExpandBtn);
        // Placed without a slide, so that the container agrees with _opened, which starts as
        // false.
        _container.AnchoredPosition = _container.AnchoredPosition with { X = _startPointX };
        ShowSign();
    }

    protected override void OnFrame()
    {
        if (_opened && World.Input.PointerWentDown && !_detectArea.Contains(UITree.FromScreen(World.Input.PointerPosition))) CloseFoldArea();
    }

    void Slide(bool isOpen, float x, float seconds)
    {
        // Set before ShowSign, which reads it.
        _opened = isOpen;
        ShowSign();
        // An earlier slide that still runs would pull the container towards its own goal.
        _container.KillTweens();
        _container.SlideTo(Axis.X, x, seconds).On(Clock.Real);
    }

    void ShowSign()
    {
        _closedSign.Object.SetActive(!_opened);
        _openSign.Object.SetActive(_opened);
    }
}

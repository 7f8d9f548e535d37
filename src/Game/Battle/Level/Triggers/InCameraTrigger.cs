namespace Drellix.Game.Battle.Level;

/// <summary>Answers each time its look comes into the picture, and each time it leaves it.</summary>
public abstract class InCameraTrigger : ATrigger, IViewListener
{
    bool _isTrigger;

    public void OnCameIntoView()
    {
        if (_isTrigger) return;
        _isTrigger = true;
        OnTrigger();
    }

    public void OnLeftView()
    {
        if (!_isTrigger) return;
        _isTrigger = false;
        ExitTrigger();
    }
}

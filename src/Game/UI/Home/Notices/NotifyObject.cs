namespace Drellix.Game.UI.Home;

/// <summary>The red dot of a button: something behind it is new, or can be claimed.</summary>
public class NotifyObject : Component
{
    [Setting("What it counts.")] protected Notify Type { get; private set; }
    [Setting("Shown while there is anything.")] UIRect _notifyObject;
    [Setting("Says how many.")] Label? _notifyText;

    /// <summary>Shows what there is now.</summary>
    public void RunTimeValid()
    {
        int number = Count();
        _notifyObject.Object.SetActive(number > 0);
        _notifyText?.Write(number);
    }

    protected virtual int Count() => NotifyManager.Instance.Count(Type);

    protected override void OnEnabled() => NotifyManager.Instance.Register(this);

    protected override void OnDisabled()
    {
        if (NotifyManager.Exists) NotifyManager.Instance.Forget(this);
    }
}

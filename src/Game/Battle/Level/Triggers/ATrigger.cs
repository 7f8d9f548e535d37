namespace Drellix.Game.Battle.Level;

/// <summary>Something of the map that answers when the squad, or what its tag names, comes and goes.</summary>
public abstract class ATrigger : Component
{
    public abstract void OnTrigger();

    public virtual void ExitTrigger()
    {
    }
}

/// <summary>Each time something with the tag enters the area, and each time it leaves.</summary>
public abstract class ColliderTrigger : ATrigger
{
    [Setting] protected string _tag = "Player";

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag == _tag) OnTrigger();
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.Object.Tag == _tag) ExitTrigger();
    }
}

/// <summary>The first time only.</summary>
public abstract class OneTimeColliderTrigger : ATrigger
{
    [Setting] protected string _tag = "Player";

    bool _triggered;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_triggered || contact.Other.Object.Tag != _tag) return;
        _triggered = true;
        OnTrigger();
    }
}

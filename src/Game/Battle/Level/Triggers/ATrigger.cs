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

    /// <summary>Colliders that are in the area.</summary>
    int _inside;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag != _tag) return;
        _inside++;
        OnTrigger();
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.Object.Tag == _tag) Leave();
    }

    /// <summary>An area that is hidden no longer hears who leaves it.</summary>
    protected override void OnDisabled()
    {
        while (_inside > 0) Leave();
    }

    void Leave()
    {
        _inside--;
        ExitTrigger();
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
